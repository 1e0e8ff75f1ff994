/*
 * Holds the current notification in one state, passes it to the banner and offers its children
 * functions to replace or clear it. A new notification takes the place of the old one, so there is
 * no queue.
 */
import { useEffect, useState, type PropsWithChildren } from 'react'
import { useTopic } from '@/events/useTopic'
import { translateTemplate } from '@/regional/translation'
import { InAppNotification } from './InAppNotification'
import {
  InAppNotificationContext,
  NOTIFICATION_TIMEOUT,
  type InAppNotificationService,
  type Notification,
} from './InAppNotificationContext'

/** The variant stays: the banner keeps its colours while it slides away. */
const cleared = ({ variant }: Notification): Notification => ({ message: '', variant })

/** Gives its children the app's one notification banner. */
export function InAppNotificationProvider({ children }: PropsWithChildren) {
  const [notification, setNotification] = useState<Notification>({ message: '' })

  // Each new notification object restarts the countdown, and the cleanup cancels the previous
  // timer, which would otherwise cut the newer message short. An empty message starts no timer.
  useEffect(() => {
    if (!notification.message) return
    const timer = setTimeout(() => setNotification(cleared), notification.timeout ?? NOTIFICATION_TIMEOUT)
    return () => clearTimeout(timer)
  }, [notification])

  const service: InAppNotificationService = {
    notify: setNotification,
    // The updater function receives the latest notification, so the variant that is kept is the
    // one on screen.
    closeInAppNotification: () => setNotification(cleared),
  }
  useTopic('linkFailed', () =>
    setNotification({ message: translateTemplate`We couldn't open this link`, variant: 'error' }),
  )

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
