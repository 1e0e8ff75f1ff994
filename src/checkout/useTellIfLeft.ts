import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'

/**
 * Returns a function that follows the saving of a step. The step's button shows a failure, but the shopper may have gone
 * back to the checkout meanwhile. That names the delivery option and not its day, so the earlier day would be ordered
 * without a word.
 */
export function useTellIfLeft(): (saving: Promise<void> | undefined) => Promise<void> {
  const isOnScreen = useFocusCheck()
  const notifyFailure = useNotifyFailure()
  return async (saving) => {
    await saving?.catch((failure: unknown) => {
      if (!isOnScreen()) notifyFailure()
      throw failure
    })
  }
}
