/*
 * Runs the order summary and the purchase options in the app against a fake backend. Answers are
 * keyed by operation name, and the tests check both what the screen says and which variables were
 * sent. The cases cover refused and accepted codes, removing discounts, the choice of loyalty card
 * box, and subscribing with its fallback on failure.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { emptyState, setSessionState } from '@/backend/session'
import type { Answers } from '@/testing/fakeBackend'
import { aBasket, aBasketLine } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { PurchaseOptions } from '../PurchaseOptions/PurchaseOptions'
import { BasketOrderSummary, type BasketOrderSummaryProps } from './BasketOrderSummary'

// Replaces the whole session before each test, so nothing carries over. The expected variables
// repeat this basket id.
beforeEach(() => setSessionState({ ...emptyState, basketId: 'basket-1' }))

/**
 * The quantity of 2 matters: the subscription test expects it in the update that is sent.
 */
const basket = {
  ...aBasket({ items: [aBasketLine({ quantity: 2 })] }),
  oclCard: null,
  status: null,
  voucherOrCouponWarnings: null,
}
/**
 * Each change is answered with the same unchanged basket, so success has to be checked by the
 * variables sent and not by new content.
 */
const answers: Answers = {
  GetBasket: { body: { data: { nativeBasket: basket } } },
  UpdateBasket: { body: { data: { updateNativeBasket: basket } } },
  RemoveVoucherOrCoupon: { body: { data: { removeVoucherOrCouponFromNativeBasket: basket } } },
}

/**
 * The given props come last and override the defaults of no points and no card.
 */
const summary = (props: Partial<BasketOrderSummaryProps> = {}) => (
  <BasketOrderSummary rewardPoints={0} oclCardNumber="" {...props} />
)
const wrong = 'Something went wrong'

it('explains a refused code, offers help after the second, and clears both after a success', async () => {
  const warning = { __typename: 'BasketWarning', code: 'x', errorCode: 'INVALID_VOUCHER' }
  // Read anew for each request, so assigning another list changes the next answer without
  // rendering again.
  let voucherOrCouponWarnings: object[] = []
  const addVoucherOrCoupon = () => ({
    body: { data: { addVoucherOrCouponToNativeBasket: { ...basket, voucherOrCouponWarnings } } },
  })
  const { backend } = renderApp(summary({ oclCardNumber: '630' }), {
    answers: { ...answers, AddVoucherOrCoupon: addVoucherOrCoupon },
  })
  const field = screen.getByTestId('voucher-input-input')
  // The button can be disabled while a request is running, and a press would then do nothing;
  // hence the wait.
  const apply = async () => {
    const button = screen.getByTestId('voucher-input-button')
    await waitFor(() => expect(button).toBeEnabled())
    await userEvent.press(button)
  }

  // A single space counts as empty and sends nothing. It stays in the field, which is why the
  // codes expected at the end start with a space.
  await userEvent.type(field, ' ')
  await apply()
  expect(screen.getByText("This field can't be empty")).toBeOnTheScreen()

  // Two warnings in one answer are both shown but count as one refusal, so no help is offered yet.
  voucherOrCouponWarnings = [
    { ...warning, id: '1', description: 'No such code' },
    { ...warning, id: '2', description: 'Not for this card' },
  ]
  await userEvent.type(field, 'NOPE')
  await apply()
  expect(await screen.findByText('No such code')).toBeOnTheScreen()
  expect(screen.getByText('Not for this card')).toBeOnTheScreen()
  expect(screen.queryByTestId('customer-services')).toBeNull()

  // Typing adds to the field, giving " NOPE2", and clears the old messages. The count of refusals
  // survives it, as the next refusal brings up the help.
  await userEvent.type(field, '2')
  expect(screen.queryByText('No such code')).toBeNull()
  await apply()
  expect(await screen.findByTestId('customer-services')).toBeOnTheScreen()

  // The same code is sent once more, and an answer without warnings counts as success.
  voucherOrCouponWarnings = []
  await apply()
  await waitFor(() => expect(screen.queryByTestId('customer-services')).not.toBeOnTheScreen())
  expect(screen.queryByText('No such code')).toBeNull()
  // Three requests for four presses, because the blank one was stopped before sending.
  expect(backend.variablesOf('AddVoucherOrCoupon')).toEqual(
    [' NOPE', ' NOPE2', ' NOPE2'].map((code) => ({ basketId: 'basket-1', code, oclNumber: '630' })),
  )
})

// The null between the promotions checks that gaps in the list are dropped.
it('lists discounts by type, and can remove only a code that was entered', async () => {
  const { backend } = renderApp(
    summary({
      promotions: [
        { id: '1', promotion: 'Seasonal offer', alias: '', discount: 1 },
        null,
        { id: '2', promotion: '10% off', alias: 'WELCOME10', discount: 2 },
      ],
      coupons: [{ id: '3', couponNumber: '9822000001001', couponValue: 1 }],
    }),
    { answers },
  )
  // The section starts closed, so it has to be opened before its titles can be found.
  await userEvent.press(screen.getByTestId('basket-order-summary-accordion-voucher-touchable'))
  expect(screen.getAllByTestId('promotion-list-area-title').map((title) => title.props.children)).toEqual([
    'Active discounts',
    'Your vouchers',
    'Your coupons',
  ])
  // A bonus coupon cannot be taken off, and nobody has entered a seasonal offer.
  await userEvent.press(screen.getByRole('button', { name: /^Remove/ }))
  await waitFor(() => expect(backend.variablesOf('RemoveVoucherOrCoupon')).toHaveLength(1))
  // The alias is sent as the code, not the promotion's text "10% off".
  expect(backend.variablesOf('RemoveVoucherOrCoupon')).toEqual([
    { basketId: 'basket-1', code: 'WELCOME10', oclNumber: '' },
  ])
})

it('shows an error if a coupon could not be removed', async () => {
  // Status 200 is not needed for the point here: the answer carries a GraphQL error, which makes
  // the mutation reject.
  const refusal = { body: { errors: [{ message: 'No', extensions: { code: 400 } }] } }
  renderApp(summary({ coupons: [{ id: '3', couponNumber: '9815000002501', couponValue: 2.5 }] }), {
    answers: { ...answers, RemoveVoucherOrCoupon: refusal },
  })
  await userEvent.press(screen.getByTestId('basket-order-summary-accordion-voucher-touchable'))
  // The value 2.5 is read out with two decimals, as £2.50.
  await userEvent.press(screen.getByRole('button', { name: 'Remove promotion £2.50 coupon: 9815000002501' }))
  expect(await screen.findByText(wrong)).toBeOnTheScreen()
})

// Covers both ways to have no card, status REMOVED and an empty number, and shows that a null
// status still counts as applied.
it.each([
  ['630', 'ACTIVE', 'Orchard Club card applied'],
  ['630', null, 'Orchard Club card applied'],
  ['630', 'REMOVED', 'Add Orchard Club card'],
  ['', 'ACTIVE', 'Add Orchard Club card'],
])('with card "%s" of status %s says "%s"', (oclCardNumber, oclCardStatus, title) => {
  renderApp(summary({ oclCardNumber, oclCardStatus }), { answers })
  expect(screen.getByText(title)).toBeOnTheScreen()
})

/**
 * A line that is not subscribed, from which both subscription tests start.
 */
const single = { __typename: 'LineSubscription' as const, id: 'tea', isSubscription: false }
const options = (
  <PurchaseOptions
    skuId="tea"
    name="Tea"
    subscription={{ ...single, period: 'NONE', frequency: 'NONE' } as never}
  />
)

// No picker is opened: choosing the option is enough to send WEEKS and FOUR, which the screen
// words as "Month". The quantity comes from the basket, as the component is not given one.
it('subscribes to a delivery every four weeks by default', async () => {
  const { backend } = renderApp(options, { answers })
  await userEvent.press(screen.getByRole('radio', { name: 'Subscribe & Save' }))
  expect(await screen.findByText('Set to deliver every Month')).toBeOnTheScreen()
  expect(backend.variablesOf('UpdateBasket')).toEqual([
    { basketId: 'basket-1', items: [{ skuId: 'tea', quantity: 2, period: 'WEEKS', frequency: 'FOUR' }] },
  ])
})

// The error text may appear before the selection has gone back, so the radio button is waited for
// separately.
it('goes back to "Deliver one time only" if subscribing fails', async () => {
  renderApp(options, { answers: { ...answers, UpdateBasket: { body: { errors: [{ message: 'No' }] } } } })
  await userEvent.press(screen.getByRole('radio', { name: 'Subscribe & Save' }))
  expect(await screen.findByText(wrong)).toBeOnTheScreen()
  await waitFor(() => expect(screen.getByRole('radio', { name: 'Deliver one time only' })).toBeChecked())
})
