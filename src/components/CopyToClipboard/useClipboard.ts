import { writeClipboard } from '@/platform/clipboard'
import { logError } from '@/utils/log'
import { useInAppNotification } from '../InAppNotification/InAppNotificationContext'

/** Gives a function that copies a text and, once that has worked, shows the message. */
export function useClipboard() {
  const { notify } = useInAppNotification()
  return (text: string | undefined, message?: string): void => {
    if (!text) return
    writeClipboard(text).then(
      () => {
        if (message) notify({ message })
      },
      (failure) => logError({ scope: 'Clipboard', message: 'Copying failed', error: failure }),
    )
  }
}
