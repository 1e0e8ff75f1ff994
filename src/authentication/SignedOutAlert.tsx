import { useAlert } from '@/components/Alert/AlertContext'
import { Button } from '@/components/Button/Button'
import { eventBus } from '@/events/eventBus'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { closeRoute, isRouteOpen } from '@/navigation/service/openAnew'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'

const { CHECKOUT } = MainStackScreens

/**
 * Closes the checkout when its shopper is gone, because it shows their data. It also tells shoppers when their sign-in has
 * lapsed, or they would find an empty basket without a reason. At a start it does so too: phones end apps unnoticed, so to
 * the shopper that is no different from coming back.
 */
export function SignedOutAlert() {
  const { alert, closeAlert } = useAlert()

  const signIn = () => {
    closeAlert()
    eventBus.emit('initLogin')
  }
  useOnShopperGone((_, nextUserId, hasSignedOut) => {
    const wasAtCheckout = isRouteOpen(CHECKOUT)
    if (wasAtCheckout) closeRoute(CHECKOUT)
    if (nextUserId || hasSignedOut) return
    alert(
      translateTemplate`You are signed out`,
      wasAtCheckout
        ? translateTemplate`Please sign in again to go on. If you have paid already, you will find the order in your account.`
        : translateTemplate`Please sign in again to go on.`,
      'signed-out-alert',
      <Button
        type="primary"
        touchableTestId="signed-out-alert-action"
        textTestId="signed-out-alert-action-text"
        text={translateTemplate`Sign in`}
        onPress={signIn}
      />,
      { cancelable: true },
    )
  })
  return null
}
