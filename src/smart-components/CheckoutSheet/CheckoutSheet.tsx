import { useEffect, useRef } from 'react'
import { trackBeginCheckout } from '@/analytics/tracking/basket'
import { useBasketState } from '@/basket/basketState'
import { useCheckoutInit } from '@/checkout/useCheckoutInit'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { SheetContainer } from '@/components/SheetContainer/SheetContainer'
import { navigate } from '@/navigation/service/navigationService'
import {
  AuthenticationStackScreens,
  CheckoutStackScreens,
  MainStackScreens,
} from '@/navigation/service/routes'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'
import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'
import { useAuthentication } from '@/utils/authentication'
import { useLogger } from '@/utils/log'

type CheckoutSheetProps = {
  /** The basket's total. */
  total: number | null | undefined
  boxShadow?: boolean
  /** A drawer covers the page. The checkout must not open then, as it would close the drawer with what is being changed. */
  isCovered?: boolean
}

const buttonText = (total: string) => translateTemplate`Checkout (${total})`

/** Leads from the basket to the checkout. A shopper who is not signed in is asked to sign in first. */
export function CheckoutSheet({ total, boxShadow, isCovered = false }: CheckoutSheetProps) {
  const { basketId } = useBasketState()
  const { user, loading } = useAuthentication()
  const { startCheckout, checkoutInitStatus } = useCheckoutInit()
  const isOnScreen = useFocusCheck()
  const log = useLogger()
  const covered = useRef(isCovered)
  useEffect(() => void (covered.current = isCovered))

  const begin = async () => {
    void trackBeginCheckout()
    if (!basketId) {
      const meta = { checkoutId: '', basketId: '' }
      return log.warn({ scope: 'Checkout', message: 'Attempting to checkout without basketId', meta })
    }
    if (!user?.email)
      return navigate(MainStackScreens.AUTHENTICATION, {
        screen: AuthenticationStackScreens.AUTHENTICATION_PROMPT,
      })
    const checkoutId = await startCheckout(basketId, user)
    // The shopper may have gone elsewhere meanwhile.
    if (isOnScreen() && !covered.current)
      navigate(MainStackScreens.CHECKOUT, { screen: CheckoutStackScreens.CHECKOUT, params: { checkoutId } })
  }

  return (
    <SheetContainer boxShadow={boxShadow}>
      <RequestButton
        type="primary"
        requestButtonTestId="checkout-sheet-checkout-touchable"
        buttonText={buttonText(formatAsPrice(total))}
        accessibilityLabel={translateTemplate`Tap to checkout`}
        accessibilityHint={translateTemplate`Checkout your current order`}
        status={checkoutInitStatus}
        // A shopper who is only being read again, as after a page of their account, need not wait.
        disabled={(loading && !user) || !basketId}
        onPress={begin}
      />
    </SheetContainer>
  )
}
