/*
 * Runs a table of cases through the component, each with the expected message, the error codes and
 * the item names, where null means that no alert may appear. Rows with two codes fix which reason
 * wins, and the others how the text changes with and without names.
 */
import { render, screen } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { CompleteCheckoutErrorCode as Code } from '@/checkout/completeCheckoutErrorCode'
import { CheckoutErrors } from './CheckoutErrors'

// In the second row the name "Tea" must have no effect, because the submit failure outranks the
// unavailable item and its text takes no names.
it.each<[RegExp | null, Code[], string[]]>([
  [/^Payment processing timed out/, [Code.PAYMENT_FAILED, Code.PAYMENT_TIMEOUT], []],
  [/ensuring your payment details/, [Code.ITEM_IS_NOT_AVAILABLE, Code.SUBMIT_CHECKOUT_FAILED], ['Tea']],
  [/out of stock: Tea, Oats\. Please/, [Code.GET_BASKET_FAILED, Code.ITEM_IS_NOT_AVAILABLE], ['Tea', 'Oats']],
  [/The product is not available/, [Code.ITEM_IS_NOT_AVAILABLE], []],
  [/no longer apply: SPIN5\. The total is now/, [Code.TOTAL_HAS_CHANGED], ['SPIN5']],
  [/The total is now/, [Code.TOTAL_HAS_CHANGED], []],
  [/information about your basket/, [Code.BILLING_DETAILS_INCOMPLETE, Code.GET_BASKET_FAILED], []],
  [null, [Code.BILLING_DETAILS_INCOMPLETE], []],
])('shows the message %s for the errors %j', (message, errors, items) => {
  // iOS has no live regions, so messages must be announced explicitly.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReset()
  render(<CheckoutErrors errors={errors} items={items} />)
  if (message) {
    expect(screen.getByRole('alert')).toHaveTextContent(message)
    expect(say).toHaveBeenCalledWith(expect.stringMatching(message), expect.anything())
  } else expect(screen.queryByRole('alert')).toBeNull()
})
