import { useRef, useState, type PropsWithChildren } from 'react'
import { InAppNotification } from './InAppNotification'
import {
  InAppNotificationContext,
  NOTIFICATION_TIMEOUT,
  type InAppNotificationService,
  type Notification,
} from './InAppNotificationContext'

/** Gives its children the app's one notification banner. */
export function InAppNotificationProvider({ children }: PropsWithChildren) {
  const [notification, setNotification] = useState<Omit<Notification, 'timeout'>>({ message: '' })
  const pendingClear = useRef<ReturnType<typeof setTimeout>>(undefined)

  // The variant stays: the banner keeps its colours while it slides away.
  const closeInAppNotification = () => setNotification(({ variant }) => ({ message: '', variant }))

  const service: InAppNotificationService = {
    notify({ timeout = NOTIFICATION_TIMEOUT, ...next }) {
      clearTimeout(pendingClear.current)
      setNotification(next)
      pendingClear.current = setTimeout(closeInAppNotification, timeout)
    },
    closeInAppNotification,
  }

  return (
    <InAppNotificationContext value={service}>
      <InAppNotification
        notification={notification.message}
        variant={notification.variant}
        onPress={notification.onPress}
        accessibilityLabel={notification.accessibilityLabel}
        accessibilityHint={notification.accessibilityHint}
      />
      {children}
    </InAppNotificationContext>
  )
}
