import { waitFor } from '@testing-library/react-native'
import { emptyState, setSessionState } from '@/backend/session'
import { getBasketStatus } from '@/basket/currentBasket'
import { CheckoutStack } from '@/navigation/CheckoutStack'
import { getCurrentRouteName } from '@/navigation/service/navigationService'
import { syncStore } from '@/platform/syncStore'
import { aBasket, aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { setUserData } from '@/utils/storedUser'
import { getOpenPayment } from './paymentJournal'

const answer = (data: object) => ({ body: { data } })
const gone = { body: { errors: [{ message: 'Gone', extensions: { code: 404 } }] } }
const sentTo = (body: unknown) =>
  (body as { variables: { basketId?: string; checkoutId?: string } }).variables

it("settles a shopper's unfinished payments at the next start, but not those of others", async () => {
  const ann = aShopper()
  setUserData(ann)
  const paid = (checkoutId: string, more?: object) => ({
    checkoutId,
    basketId: `basket of ${checkoutId}`,
    owner: `10 ${ann.id}`,
    startedAt: Date.now(),
    ...more,
  })
  const left = [
    paid('unordered', { transactionId: 't1' }),
    paid('unpaid'),
    paid('lapsed', { startedAt: 0, transactionId: 't0' }),
    paid("somebody else's", { owner: '10 user-2', transactionId: 't2' }),
    null,
    // After a restart the same basket was paid through another checkout.
    paid('abandoned', { basketId: 'basket of ordered', state: 'unclear' }),
    paid('ordered', { state: 'unclear' }),
  ]
  syncStore('PAYMENTS_STORAGE_ID').set('OPEN_PAYMENTS', JSON.stringify(left))
  // The order has used the basket up.
  await setSessionState({ ...emptyState, authorization: 'anns', basketId: 'basket of ordered' })

  const { backend } = renderApp(stackOf({ MainTabs: null, Checkout: CheckoutStack }), {
    shopper: ann,
    answers: {
      CreateEmptyBasket: answer({ createEmptyNativeBasket: aBasket() }),
      GetBasket: ({ body }) =>
        sentTo(body).basketId === 'basket of ordered' ? gone : answer({ nativeBasket: aBasket() }),
      GetCheckoutOrderDetails: ({ body }) => {
        const { checkoutId: id } = sentTo(body)
        return answer({ checkout: { id, orderId: id === 'ordered' ? 'order-1' : null, customer: null } })
      },
      RollbackTransaction: answer({ rollbackTransaction: { transactionId: 't1' } }),
    },
  })
  await waitFor(() => expect(getCurrentRouteName()).toBe('Checkout:OrderConfirmation'), { timeout: 40_000 })
  const rollbacks = () => backend.variablesOf('RollbackTransaction')
  await waitFor(() => expect(rollbacks()).toEqual([{ transactionId: 't1' }]), { timeout: 40_000 })
  const open = left.filter((payment) => payment && getOpenPayment(payment.checkoutId))
  expect(open.map((payment) => payment?.checkoutId)).toEqual(['unpaid', "somebody else's"])
  // Nothing would ever bring that basket back, and the shopper could buy nothing more.
  expect(getBasketStatus().basketId).toBe(aBasket().id)
}, 90_000)
