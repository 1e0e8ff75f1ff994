/*
 * Checks Subscription against a backend that first has no subscription and then returns one with
 * many gaps. The retry button has to recover the screen, and the gaps have to be left out or given
 * a default.
 */
import { configure, screen, userEvent, waitFor } from '@testing-library/react-native'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { Subscription } from './Subscription'

// Screens fade in with an animation, which does not run here.
configure({ defaultIncludeHiddenElements: true })

/**
 * The gaps are deliberate: 30 days matches no frequency option, and the due date, quantity and
 * card number are empty or null.
 */
const subscription = {
  __typename: 'Subscription',
  id: '7',
  status: 'ACTIVE',
  nextDueDate: '',
  quantity: null,
  subscriptionFrequencyDays: 30,
  frequencyOptions: [{ __typename: 'FrequencyOption', value: 28, description: 'Every 4 weeks' }],
  addressSummary: '14 Meadowsweet Lane',
  payment: { __typename: 'SubscriptionPayment', paymentType: 'visa', cardNumber: null },
  product: null,
}

it('offers another try for a subscription, and then shows only its known details', async () => {
  let isThere = false
  // The flag is read at each request, so setting it before the press changes only the next answer.
  const answer = () => ({ body: { data: { subscriptionOrder: isThere ? subscription : null } } })
  renderApp(<Subscription route={{ params: { subscriptionId: '7' } }} />, {
    shopper: aShopper(),
    answers: { GetSubscriptionOrder: answer },
  })
  const retry = await screen.findByTestId('subscription-error-no-results-button')
  expect(screen.queryByText('Save')).toBeNull()
  isThere = true
  await userEvent.press(retry)

  expect(await screen.findByText('14 Meadowsweet Lane')).toBeOnTheScreen()
  // The null quantity is shown as 1, where the chooser allows no decrease.
  await waitFor(() => expect(screen.getByTestId('number-chooser-label-text')).toHaveTextContent('1'))
  expect(screen.getByTestId('number-chooser-decrease-touchable')).toBeDisabled()
  const cards = ['frequency', 'payment', 'next-delivery'].map((id) =>
    screen.queryByTestId(`subscription-${id}-summary`),
  )
  expect(cards).toEqual([null, null, null])
})
