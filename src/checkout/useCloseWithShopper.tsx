import { useAlert } from '@/components/Alert/AlertContext'
import { Button } from '@/components/Button/Button'
import { eventBus } from '@/events/eventBus'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { closeRoute } from '@/navigation/service/openAnew'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'

/**
 * Closes the checkout when its shopper is gone, because it shows their data. The checkout has no way to sign out, so
 * the session must have expired, and an alert tells the shopper so.
 */
export function useCloseWithShopper(): void {
  const { alert, closeAlert } = useAlert()

  const signIn = () => {
    closeAlert()
    eventBus.emit('initLogin')
  }
  useOnShopperGone((_, nextUserId) => {
    closeRoute(MainStackScreens.CHECKOUT)
    if (nextUserId) return
    alert(
      translateTemplate`You are signed out`,
      translateTemplate`Please sign in again to go on. If you have paid already, you will find the order in your account.`,
      'checkout-signed-out-alert',
      <Button
        type="primary"
        touchableTestId="checkout-signed-out-alert-action"
        textTestId="checkout-signed-out-alert-action-text"
        text={translateTemplate`Sign in`}
        onPress={signIn}
      />,
      { cancelable: true },
    )
  })
}
