/*
 * Turns the reasons for a failed order into a single alert, or renders nothing. The winning code
 * selects a function from a table, which gets the joined item names and the formatted basket total
 * and returns the translated text. That same string is both announced and shown. Names mean
 * products or vouchers depending on the winning code, so the caller has to pass the list that fits
 * it.
 */
import { useBasketState } from '@/basket/basketState'
import { CompleteCheckoutErrorCode as Code } from '@/checkout/completeCheckoutErrorCode'
import { useAnnouncement } from '@/platform/screenReader'
import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'
import { ERROR_TEXT } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BORDER_WIDTH, BorderRadius, Spacing, SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { LiveRegion } from '@/components/LiveRegion/LiveRegion'
import { Text } from '@/components/Text/Text'

type CheckoutErrorsProps = {
  /**
   * The numeric value of a code sets its rank, not its place in the list: with PAYMENT_FAILED and
   * PAYMENT_TIMEOUT, the timeout text is shown. An empty list is allowed, as Math.max then gives
   * -Infinity, for which there is no text.
   */
  errors: readonly Code[]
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

/**
 * A function, like the other entries of the table, so that the text is translated when it is
 * needed and not when the module loads.
 */
const notPaid = () =>
  translateTemplate`Your order failed to complete. Please try again, ensuring your payment details are correct.`

/** The text for each reason. An incomplete step has none, as its card turns red. */
const texts: Record<Code, ((items: string, total: string) => string) | undefined> = {
  [Code.CUSTOMER_DETAILS_INCOMPLETE]: undefined,
  [Code.DELIVERY_OR_COLLECTION_DETAILS_INCOMPLETE]: undefined,
  [Code.BILLING_DETAILS_INCOMPLETE]: undefined,
  [Code.GET_BASKET_FAILED]: () =>
    translateTemplate`Your order failed to complete. We can't get information about your basket. Please try again, ensuring you have stable internet connection.`,
  // No names join to an empty string, which is falsy and selects the text without a list. Two
  // names, "Tea" and "Oats", arrive here as "Tea, Oats".
  [Code.ITEM_IS_NOT_AVAILABLE]: (names) =>
    names
      ? translateTemplate`Your order failed to complete. The following items are out of stock: ${names}. Please remove them from the basket and try again.`
      : translateTemplate`Your order failed to complete. The product is not available. Please remove it from the basket and try again.`,
  [Code.PAYMENT_FAILED]: notPaid,
  [Code.SUBMIT_CHECKOUT_FAILED]: notPaid,
  [Code.PAYMENT_TIMEOUT]: () =>
    translateTemplate`Payment processing timed out. Please check your internet connection and try again. If the problem persists, please contact Customer Services.`,
  // The first argument holds voucher codes here. Without any, only the new total is given.
  [Code.TOTAL_HAS_CHANGED]: (vouchers, total) =>
    vouchers
      ? translateTemplate`Your order failed to complete. These voucher codes no longer apply: ${vouchers}. The total is now ${total}. Please try again.`
      : translateTemplate`Your order failed to complete. The total is now ${total}. Please check your basket and try again.`,
  // The day may also be unknown, after a choice whose answer was lost.
  [Code.CHOSEN_DAY_IS_GONE]: () =>
    translateTemplate`Your order failed to complete. The day that you chose may no longer be available. Please choose again.`,
}

/** Of several reasons, the one with the highest code is shown. */
const messageOf = ({ errors, items = [] }: CheckoutErrorsProps, total: string): string | undefined =>
  texts[Math.max(...errors) as Code]?.(items.join(', '), total)

/** Says why an order was not placed. */
export function CheckoutErrors(props: CheckoutErrorsProps) {
  const styles = useStyles(sheet)
  const message = messageOf(props, formatAsPrice(useBasketState().basketTotal))
  // Called before the early return, even without a message, because hooks must run in the same
  // order on each render.
  useAnnouncement(message)
  // Reached with no errors, or when the winning code belongs to an incomplete step.
  if (!message) return null
  return (
    <LiveRegion
      testID="checkout-submit-error-container"
      accessible
      accessibilityRole="alert"
      accessibilityLiveRegion="assertive"
      style={styles.box}
    >
      <Text fontStyle={FontStyle.MEDIUM} textTestId="checkout-submit-error-text" style={styles.text}>
        {message}
      </Text>
    </LiveRegion>
  )
}
