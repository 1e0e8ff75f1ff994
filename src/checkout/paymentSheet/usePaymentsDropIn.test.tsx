/*
 * Runs the hook in a small component and plays the part of the native payment sheet. `showSheet`
 * waits for the payment methods and presses the text that opens the sheet, and `tellOutcome` then
 * reports how it ended. What the component's handlers receive is gathered in `heard`.
 */
import { act, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { paymentDropIn } from '@/platform/paymentDropIn'
import { tellOutcome } from '@/platform/paymentDropIn/listeners'
import { renderApp } from '@/testing/renderApp'
import { usePaymentsDropIn } from './usePaymentsDropIn'

// Without the native sheet, `show` fails at once. This mock keeps the sheet open.
beforeEach(() => void jest.spyOn(paymentDropIn, 'show').mockImplementation(() => undefined))

const result = { transactionId: 't1', paymentReference: 'r1', paymentDetails: {} }
/**
 * Only `specifics` of each method is handed to the sheet, which is why the test below expects just
 * `{ type: 'card' }`.
 */
const paymentMethods = {
  clientKey: 'key',
  paymentMethods: [
    {
      ...{ __typename: 'PaymentMode', provider: 'p', method: 'scheme', variant: null },
      ...{ lastFourCardDigits: null, expiryDate: null, specifics: { type: 'card' } },
    },
  ],
  storedPaymentMethods: [],
}
const answers = {
  GetPaymentMethods: { body: { data: { paymentMethods } } },
  RollbackTransaction: { body: { data: { rollbackTransaction: { transactionId: 't1' } } } },
}

function Checkout({ hear }: { hear(outcome: string): void }) {
  const dropIn = usePaymentsDropIn({
    checkoutId: 'c1',
    amount: '10',
    currency: 'GBP',
    isSubscription: false,
    allowSavedCards: true,
    onSuccess: () => hear('paid'),
    onPending: () => hear('pending'),
    onFailure: ({ message }) => hear(message),
  })
  return <Text onPress={() => dropIn.show()}>{dropIn.paymentMethods ? 'ready' : 'loading'}</Text>
}

async function showSheet() {
  const heard: string[] = []
  const app = renderApp(<Checkout hear={(outcome) => heard.push(outcome)} />, { answers })
  // The text is 'ready' only once the methods have loaded. Before that, `show` would log an error
  // and open nothing.
  const button = await screen.findByText('ready')
  const press = () => act(() => (button.props as { onPress(): void }).onPress())
  press()
  return { ...app, heard, press }
}

it('reports only one outcome when the payment sheet is opened twice', async () => {
  const { heard, press } = await showSheet()
  press()
  expect(paymentDropIn.show).toHaveBeenLastCalledWith(
    { paymentMethods: [{ type: 'card' }], storedPaymentMethods: [] },
    expect.objectContaining({ amount: '10', countryCode: 'GB', clientKey: 'key' }),
  )
  // The second opening cleared the first one's listeners, so 'paid' is heard once. That outcome
  // then removes the remaining listeners, so the failure goes unheard.
  act(() => {
    tellOutcome('SUCCESS', result)
    tellOutcome('FAIL', { message: 'too late' })
  })
  expect(heard).toEqual(['paid'])
})

it('closes the payment sheet when the checkout closes, and rolls back its payment', async () => {
  const hide = jest.fn()
  paymentDropIn.hide = hide
  const { heard, unmount, backend } = await showSheet()
  expect(hide).not.toHaveBeenCalled()
  unmount()
  expect(hide).toHaveBeenCalled()
  // The sheet's listeners outlive the component, but its handlers are gone. The success therefore
  // leads to a rollback.
  tellOutcome('SUCCESS', result)
  await waitFor(() => expect(backend.sent.map(({ name }) => name)).toContain('RollbackTransaction'))
  expect(heard).toEqual([])
})
