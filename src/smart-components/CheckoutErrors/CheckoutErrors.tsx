import { useEffect } from 'react'
import { View } from 'react-native'
import { useBasketState } from '@/basket/basketState'
import { CompleteCheckoutErrorCode } from '@/checkout/completeCheckoutErrorCode'
import { announce } from '@/platform/screenReader'
import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'
import { ERROR_TEXT } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BORDER_WIDTH, BorderRadius, Spacing, SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '@/components/Text/Text'

type CheckoutErrorsProps = {
  errors: readonly CompleteCheckoutErrorCode[]
  /** The names of the items that are no longer available, or of the vouchers that no longer apply. */
  items?: readonly string[]
}

const sheet = createStyles({
  box: {
    marginTop: Spacing.S,
    marginHorizontal: SPACING_OUTSIDE,
    padding: SPACING_GUTTER,
    borderWidth: BORDER_WIDTH,
    borderColor: ERROR_TEXT,
    borderRadius: BorderRadius.LARGE,
  },
  text: { color: ERROR_TEXT },
})

const outOfStockText = (names: string) =>
  translateTemplate`Your order failed to complete. The following items are out of stock: ${names}. Please remove them from the basket and try again.`

const newTotalText = (total: string) =>
  translateTemplate`Your order failed to complete. The total is now ${total}. Please check your basket and try again.`

const endedVouchersText = (codes: string, total: string) =>
  translateTemplate`Your order failed to complete. These voucher codes no longer apply: ${codes}. The total is now ${total}. Please try again.`

/** Picks the one message to show for a failed payment. Incomplete steps are shown elsewhere. */
function messageOf({ errors, items = [] }: CheckoutErrorsProps, total: string): string | undefined {
  const has = (code: CompleteCheckoutErrorCode) => errors.includes(code)
  if (has(CompleteCheckoutErrorCode.PAYMENT_TIMEOUT))
    return translateTemplate`Payment processing timed out. Please check your internet connection and try again. If the problem persists, please contact Customer Services.`
  if (has(CompleteCheckoutErrorCode.PAYMENT_FAILED) || has(CompleteCheckoutErrorCode.SUBMIT_CHECKOUT_FAILED))
    return translateTemplate`Your order failed to complete. Please try again, ensuring your payment details are correct.`
  if (has(CompleteCheckoutErrorCode.ITEM_IS_NOT_AVAILABLE))
    return items.length
      ? outOfStockText(items.join(', '))
      : translateTemplate`Your order failed to complete. The product is not available. Please remove it from the basket and try again.`
  if (has(CompleteCheckoutErrorCode.TOTAL_HAS_CHANGED))
    return items.length ? endedVouchersText(items.join(', '), total) : newTotalText(total)
  if (has(CompleteCheckoutErrorCode.GET_BASKET_FAILED))
    return translateTemplate`Your order failed to complete. We can't get information about your basket. Please try again, ensuring you have stable internet connection.`
  return undefined
}

/** Says why an order was not placed. */
export function CheckoutErrors(props: CheckoutErrorsProps) {
  const styles = useStyles(sheet)
  const message = messageOf(props, formatAsPrice(useBasketState().basketTotal))
  useEffect(() => {
    if (message) announce(message)
  }, [message])
  if (!message) return null
  return (
    <View
      testID="checkout-submit-error-container"
      accessible
      accessibilityRole="alert"
      accessibilityLiveRegion="assertive"
      style={styles.box}
    >
      <Text fontStyle={FontStyle.MEDIUM} textTestId="checkout-submit-error-text" style={styles.text}>
        {message}
      </Text>
    </View>
  )
}
