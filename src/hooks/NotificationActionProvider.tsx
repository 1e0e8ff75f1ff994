import type { PropsWithChildren } from 'react'
import { whenQuiet } from '@/backend/whenQuiet'
import { useOnMount } from '@/utils/useOnMount'
import { setupNotifications } from './permissions'

export function NotificationActionProvider({ children }: PropsWithChildren) {
  useOnMount(() => void whenQuiet().then(setupNotifications))
  return children
}
