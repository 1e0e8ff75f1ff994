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
    paid('at the bank'),
    paid('lapsed', { startedAt: 0, transactionId: 't0' }),
    paid("somebody else's", { owner: '10 user-2', transactionId: 't2' }),
    null,
    paid('ordered', { transactionId: 't3' }),
  ]
  syncStore('PAYMENTS_STORAGE_ID').set('OPEN_PAYMENTS', JSON.stringify(left))
  // The payment that waits for the bank has used the basket up.
  await setSessionState({ ...emptyState, basketId: 'basket of at the bank' })

  const { backend } = renderApp(stackOf({ MainTabs: null, Checkout: CheckoutStack }), {
    shopper: ann,
    answers: {
      CreateEmptyBasket: answer({ createEmptyNativeBasket: aBasket() }),
      GetBasket: ({ body }) =>
        sentTo(body).basketId === aBasket().id ? answer({ nativeBasket: aBasket() }) : gone,
      GetCheckoutOrderDetails: ({ body }) => {
        const { checkoutId: id } = sentTo(body)
        return answer({ checkout: { id, orderId: id === 'ordered' ? 'order-1' : null, customer: null } })
      },
      RollbackTransaction: answer({ rollbackTransaction: { transactionId: 't1' } }),
    },
  })
  await waitFor(() => expect(getCurrentRouteName()).toBe('Checkout:OrderConfirmation'), { timeout: 40_000 })
  expect(backend.variablesOf('RollbackTransaction')).toEqual([{ transactionId: 't1' }])
  const open = left.filter((payment) => payment && getOpenPayment(payment.checkoutId))
  expect(open.map((payment) => payment?.checkoutId)).toEqual(['at the bank', "somebody else's"])
  // Nothing would ever bring that basket back, and the shopper could buy nothing more.
  expect(getBasketStatus().basketId).toBe(aBasket().id)
}, 60_000)
