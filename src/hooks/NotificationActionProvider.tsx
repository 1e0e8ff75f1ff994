import { useEffect, type PropsWithChildren } from 'react'
import { whenQuiet } from '@/backend/whenQuiet'
import { clearIconBadge } from '@/platform/iconBadge'
import { onForeground } from '@/platform/onForeground'
import { useOnMount } from '@/utils/useOnMount'
import { setupNotifications } from './permissions'

/** The number on the icon is not worth a report if it stays. */
const clearBadge = () => void clearIconBadge().catch(() => undefined)

export function NotificationActionProvider({ children }: PropsWithChildren) {
  useOnMount(() => void whenQuiet().then(setupNotifications).then(clearBadge))
  useEffect(() => onForeground(clearBadge), [])
  return children
}
