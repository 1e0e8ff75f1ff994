import { createContext, use } from 'react'
import { translateTemplate } from '@/regional/translation'
import { asyncNoop } from '@/utils/noop'

/** Milliseconds that a notification stays unless it says otherwise. */
export const NOTIFICATION_TIMEOUT = 2000

export type NotificationVariant = 'info' | 'error'

export type Notification = {
  /** An empty text clears the banner. */
  message: string
  variant?: NotificationVariant
  timeout?: number
  onPress?: () => void
  accessibilityLabel?: string
  accessibilityHint?: string
}

export type InAppNotificationService = {
  /** Shows a banner for a while, in place of what it may be showing. */
  notify(notification: Notification): void
  closeInAppNotification(): void
}

export const defaultContext: InAppNotificationService = {
  notify: asyncNoop(false),
  closeInAppNotification: asyncNoop(false),
}
export const InAppNotificationContext = createContext(defaultContext)
export const useInAppNotification = (): InAppNotificationService => use(InAppNotificationContext)

/** Returns a function that shows a generic error, for a failed action that has no more specific message. */
export function useNotifyFailure(): () => void {
  const { notify } = useInAppNotification()
  return () => notify({ message: translateTemplate`Something went wrong`, variant: 'error' })
}
