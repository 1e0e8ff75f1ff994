import { basketGoneText } from '@/basket/goneText'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { useLeaveScreen } from '@/navigation/service/useLeaveScreen'
import { translateTemplate } from '@/regional/translation'
import type { Lost } from './checkBeforePaying'
import { useCheckoutId } from './checkoutState'

/** Closes a checkout that can never be paid, and says why. The next press on the basket begins another one. */
export function useLoseCheckout(): (lost: Lost) => void {
  const { setCheckoutId } = useCheckoutId()
  const leaveScreen = useLeaveScreen()
  const { notify } = useInAppNotification()

  return (lost) => {
    setCheckoutId(null)
    leaveScreen()
    const message =
      lost === 'basket'
        ? basketGoneText()
        : translateTemplate`Your checkout has expired. Please start it again from your basket.`
    notify({ message, variant: 'error', timeout: 5000 })
  }
}
