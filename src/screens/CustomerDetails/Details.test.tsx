import { act, fireEvent, screen, userEvent } from '@testing-library/react-native'
import { getCurrentRouteName, goBack, navigate } from '@/navigation/service/navigationService'
import type { Answers } from '@/testing/fakeBackend'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { Details } from './Details'

jest.useFakeTimers()

const customer = { __typename: 'CheckoutCustomer', email: 'ann@example.com' }
const taken = {
  body: { data: { addCustomerIdentity: { __typename: 'Checkout', id: '1', basketId: '2', customer } } },
}

function open(answer: Answers[string]) {
  const { backend } = renderApp(
    stackOf({ Basket: null, 'Checkout:Checkout': null, 'Checkout:Details': Details }),
    { answers: { AddCustomerToCheckout: answer } },
  )
  act(() => navigate('Checkout:Checkout', { checkoutId: '1' }))
  act(() => navigate('Checkout:Details', { checkoutId: '1' }))
  return () => backend.sentTo('AddCustomerToCheckout')
}
const confirm = async (email: string) => {
  fireEvent.changeText(screen.getByTestId('email-form-input'), email)
  await userEvent.press(screen.getByText('Confirm'))
  await act(() => jest.advanceTimersByTimeAsync(100))
}

it('saves only a valid email address, and then goes back', async () => {
  const writes = open(taken)
  await confirm('ann@')
  expect(screen.getByText('Invalid email format')).toBeOnTheScreen()
  expect(writes()).toEqual([])
  // A phone's keyboard adds a space after an address that it autocompletes.
  await confirm('ann@example.com ')
  const identity = { email: 'ann@example.com', smsMarketingConsent: false, emailMarketingConsent: false }
  expect(writes()).toMatchObject([{ body: { variables: { checkoutId: '1', identity } } }])
  expect(getCurrentRouteName()).toBe('Checkout:Checkout')
})

it('stays open if the email address could not be saved', async () => {
  open({ body: { errors: [{ message: 'No' }] } })
  await confirm('ann@example.com')
  expect(screen.getByText('Failed')).toBeOnTheScreen()
  expect(screen.getByTestId('email-form-input')).toHaveDisplayValue('ann@example.com')
})

it('does not navigate if the shopper went back while saving', async () => {
  let answer: (value: typeof taken) => void = () => undefined
  open(() => new Promise((resolve) => (answer = resolve)))
  await confirm('ann@example.com')
  act(() => goBack())
  answer(taken)
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(getCurrentRouteName()).toBe('Checkout:Checkout')
})
