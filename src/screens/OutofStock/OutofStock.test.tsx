import { act, screen, userEvent } from '@testing-library/react-native'
import { DecisionKeys } from '@/analytics/experiments'
import { getCurrentRouteName, navigate } from '@/navigation/service/navigationService'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { OutofStock } from './OutofStock'

jest.useFakeTimers()

const push = DecisionKeys.NOTIFY_ME_PUSH_SUBSCRIPTION
const emma = aShopper({ email: 'emma@example.com', ochId: 'och-1', firstName: 'Emma' })
const subscription = { __typename: 'EmailSubscription', createdAt: '', och: 'och-1', sku: '7' }

function open(options: Parameters<typeof renderApp>[1]) {
  const app = renderApp(stackOf({ Home: null, OutofStock: OutofStock }), {
    answers: {
      createEmailSubscription: {
        body: { data: { createEmailSubscription: { ...subscription, email: emma.email } } },
      },
    },
    flags: { [push]: null },
    ...options,
  })
  act(() => navigate('OutofStock', { skuId: '7', productName: 'Tea' }))
  return app
}
const told = async (backend: ReturnType<typeof open>['backend']) => {
  const events = backend.told()
  await act(() => jest.advanceTimersByTimeAsync(10))
  return events
}
const create = async () => {
  await userEvent.press(screen.getByText('Create alert'))
  await act(() => jest.advanceTimersByTimeAsync(100))
}

it('asks a guest to sign in, and offers the alert as soon as that has happened', async () => {
  const { backend, changeShopper } = open({})
  expect(screen.getByText('Create account')).toBeOnTheScreen()
  expect(screen.queryByTestId('email-form-input')).toBeNull()
  changeShopper(emma)
  expect(screen.getByTestId('email-form-input')).toHaveDisplayValue('emma@example.com')
  await create()
  expect(getCurrentRouteName()).toBe('Home')
  expect(screen.getByText('We will notify you as soon as we have more in stock.')).toBeOnTheScreen()
  expect(backend.sentTo('createEmailSubscription')).toMatchObject([
    { body: { variables: { och: 'och-1', email: 'emma@example.com', sku: '7', firstName: 'Emma' } } },
  ])
  expect(await told(backend)).toContainEqual(
    expect.arrayContaining(['tap_create_notification', { sku_id: '7', product_name: 'Tea' }]),
  )
})

it.each([
  ['without an address', { shopper: aShopper({ email: null }) }, "This field can't be empty", 0],
  [
    'when it is refused',
    {
      shopper: emma,
      answers: { createEmailSubscription: { body: { errors: [{ message: 'Not this one' }] } } },
    },
    'Not this one',
    1,
  ],
  [
    'when the answer is empty',
    {
      shopper: emma,
      answers: { createEmailSubscription: { body: { data: { createEmailSubscription: null } } } },
    },
    'Something went wrong',
    1,
  ],
  [
    'without a network',
    { shopper: emma, answers: { createEmailSubscription: () => Promise.reject(new Error('No route')) } },
    'Something went wrong',
    1,
  ],
])('says why there is no alert %s', async (_, options, text, requests) => {
  const { backend } = open(options)
  await create()
  expect(screen.getByText(text)).toBeOnTheScreen()
  expect(getCurrentRouteName()).toBe('OutofStock')
  expect(backend.sentTo('createEmailSubscription')).toHaveLength(requests)
  expect(JSON.stringify(await told(backend))).not.toContain('tap_create_notification')
})

it('stays open, without saying that there is an alert, if the answer names no address', async () => {
  open({
    shopper: emma,
    answers: {
      createEmailSubscription: {
        body: { data: { createEmailSubscription: { ...subscription, email: null } } },
      },
    },
  })
  await create()
  expect(getCurrentRouteName()).toBe('OutofStock')
  expect(screen.queryByText('We will notify you as soon as we have more in stock.')).toBeNull()
  expect(screen.getByText('Create alert')).toBeEnabled()
})

it('says why there is no alert after the sheet was closed too, and only once', async () => {
  let answer = () => {}
  const closed = new Promise<void>((resolve) => (answer = resolve))
  open({
    shopper: emma,
    answers: {
      createEmailSubscription: async () => {
        await closed
        return { body: { errors: [{ message: 'Not this one' }] } }
      },
    },
  })
  await create()
  await userEvent.press(screen.getByRole('button', { name: 'Close' }))
  answer()
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(getCurrentRouteName()).toBe('Home')
  expect(screen.getAllByText('Not this one')).toHaveLength(1)
})
