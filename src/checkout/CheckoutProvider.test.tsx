/*
 * Renders the provider under an authentication context that the test changes step by step, and
 * counts the calls of a mocked `settleLeftPayments`. The journal gets a payment whose page was
 * left, because the provider loads the payment code only if it finds one.
 */
import { render, waitFor } from '@testing-library/react-native'
import { aShopper } from '@/testing/records'
import { AuthenticationContext, defaultContext } from '@/utils/authentication'
import { setUserData } from '@/utils/storedUser'
import { CheckoutProvider } from './CheckoutProvider'
import { settleLeftPayments } from './leftPayments'
import { leavePage, openPayment } from './paymentJournal'

jest.mock('./leftPayments', () => ({ settleLeftPayments: jest.fn() }))

it('asks about an open payment at the start, but not each time that a page checks the session', async () => {
  const ann = aShopper()
  setUserData(ann)
  openPayment('checkout-1', 'basket-1')
  leavePage('checkout-1')
  const during = (loading: boolean, user: typeof ann | null) => (
    <AuthenticationContext value={{ ...defaultContext, loading, user }}>
      <CheckoutProvider />
    </AuthenticationContext>
  )
  const { rerender } = render(during(true, null))
  expect(settleLeftPayments).not.toHaveBeenCalled()
  rerender(during(false, ann))
  await waitFor(() => expect(settleLeftPayments).toHaveBeenCalledTimes(1))
  rerender(during(true, ann))
  rerender(during(false, ann))
  // The provider reaches the mock through a dynamic import, which resolves later. Without this
  // wait, an unwanted second call could come after the last check.
  await new Promise((settled) => setTimeout(settled, 0))
  expect(settleLeftPayments).toHaveBeenCalledTimes(1)
})
