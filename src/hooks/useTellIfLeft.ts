import { getShopperGeneration } from '@/backend/session'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'

/**
 * Returns a function that follows a write and passes on its outcome. The page shows a failure, but the shopper may have
 * left it meanwhile, and would take the silence for a success. The checkout, for example, names the delivery option but
 * not its day, so the earlier day would be ordered without a word.
 */
export function useTellIfLeft() {
  const isOnScreen = useFocusCheck()
  const notifyFailure = useNotifyFailure()
  return async <Result>(write: Promise<Result> | undefined): Promise<Result | undefined> => {
    const generation = getShopperGeneration()
    return write?.catch((failure: unknown) => {
      if (!isOnScreen() && generation === getShopperGeneration()) notifyFailure()
      throw failure
    })
  }
}
