import type { PropsWithChildren } from 'react'
import { useOnMount } from '@/utils/useOnMount'
import { setupNotifications } from './permissions'

export function NotificationActionProvider({ children }: PropsWithChildren) {
  useOnMount(() => void setupNotifications())
  return children
}
