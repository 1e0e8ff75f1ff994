import { share } from '@/platform/share'
import type { ShareRequest } from '@/platform/share/types'
import { translateTemplate } from '@/regional/translation'
import { useInAppNotification } from '../InAppNotification/InAppNotificationContext'

/** Opens the share sheet, or falls back to the clipboard and says so. Rejects when neither works. */
export function useShare(): (request: ShareRequest) => Promise<void> {
  const { notify } = useInAppNotification()
  return async (request) => {
    if ((await share(request)) === 'copied') notify({ message: translateTemplate`Copied to clipboard` })
  }
}
