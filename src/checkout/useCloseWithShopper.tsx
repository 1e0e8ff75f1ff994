import { GetBasketDocument } from '@/backend/documents/GetBasket.generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { useBasketState } from '@/basket/basketState'
import { getStanding, updateBasketId } from '@/basket/currentBasket'
import { useAlert } from '@/components/Alert/AlertContext'
import { Button } from '@/components/Button/Button'
import { eventBus } from '@/events/eventBus'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { closeRoute } from '@/navigation/service/openAnew'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { useAuthentication } from '@/utils/authentication'

function hasLines(basketId: string | null): boolean {
  const variables = { basketId: basketId ?? '' }
  return Boolean(
    graphqlClient.readQuery({ query: GetBasketDocument, variables })?.nativeBasket?.items?.length,
  )
}

/** Nobody else finds the basket, but whoever comes back goes on with it, unless a new one has been filled by then. */
function keepBasket(basketId: string | null, userId: string): void {
  const { unsubscribe } = eventBus.subscribe('userLoggedIn', ({ id }) => {
    unsubscribe()
    if (basketId && id === userId && !hasLines(getStanding().basketId)) updateBasketId(basketId)
  })
}

/**
 * Closes the checkout when its shopper has gone: all that it shows is that shopper's. There is no way to sign out in it, so
 * a session has ended by itself, and who was about to pay has to hear of that.
 */
export function useCloseWithShopper(): void {
  const { user } = useAuthentication()
  const { basketId } = useBasketState()
  const { alert, closeAlert } = useAlert()

  const signIn = () => {
    closeAlert()
    eventBus.emit('initLogin')
  }
  useOnShopperGone((userId) => {
    closeRoute(MainStackScreens.CHECKOUT)
    if (user) return
    keepBasket(basketId, userId)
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
