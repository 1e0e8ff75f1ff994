import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { AccessibilityInfo, AppState, Keyboard, TextInput, type TextInputInstance } from 'react-native'
import { collectionCacheItemsVar } from '@/backend/localState'
import { setCachedCollectionItems } from '@/checkout/collection'
import * as navigation from '@/navigation/service/navigationService'
import { aCollectionOption, aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { DispatchMethodCollection } from './DispatchMethodCollection'

const town = (description: string, lat: number) => ({
  id: description,
  description,
  location: { lat, lng: 0 },
})
const towns = { body: [town('Bath', 51), town('York', 54)] }
const options = {
  body: { data: { checkoutCollectionOptions: [aCollectionOption('1'), aCollectionOption('2')] } },
}
const answered = (location: object | null) => ({
  body: { data: { selectCollectionOption: { __typename: 'Checkout', id: 'checkout-1', location } } },
})
const saved = answered({
  __typename: 'CheckoutStoreLocation',
  type: 'STORE',
  contact: null,
  deliveryOption: null,
  storeDetails: null,
})

const opened = (saving: () => object = () => saved) => {
  const onComplete = jest.fn()
  const { backend } = renderApp(
    <DispatchMethodCollection checkoutId="checkout-1" onComplete={onComplete} />,
    {
      shopper: aShopper(),
      answers: {
        '/api/rest/localities/autocomplete': towns,
        GetCheckoutCollectionOptions: options,
        AddCollectionOptionToCheckout: saving,
      },
    },
  )
  const sent = () => backend.variablesOf('AddCollectionOptionToCheckout')
  return { onComplete, sent }
}

const lookAround = async (name: string) => {
  await userEvent.type(screen.getByTestId('locality-query-input'), 'town')
  await userEvent.press(await screen.findByText(name))
  await screen.findByTestId('collection-option-collect-1')
}
const confirm = () => userEvent.press(screen.getByText('Confirm'))

it('saves who collects the order, and where', async () => {
  const { onComplete, sent } = opened()
  await userEvent.type(screen.getByTestId('collection-form-phone-number'), '12345')
  await confirm()
  expect(await screen.findByText('Please enter a valid phone number')).toBeOnTheScreen()
  expect(screen.getByText('Please add a collection address')).toBeOnTheScreen()

  await userEvent.clear(screen.getByTestId('collection-form-phone-number'))
  await userEvent.type(screen.getByTestId('collection-form-phone-number'), '07700 900123')
  await lookAround('Bath')
  await userEvent.press(screen.getByTestId('collection-option-collect-2'))
  // This store was chosen on a product page, before the shopper chose to collect the order.
  setCachedCollectionItems('collect-1', null, '1')
  await confirm()
  await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(1))
  const contact = { firstName: 'Ann', lastName: 'Fields', phoneNumber: '07700 900123' }
  expect(sent()).toEqual([{ checkoutId: 'checkout-1', optionId: 'collect-2', contact }])
  expect(collectionCacheItemsVar().storeId).toBeNull()
})

it('leads to what is missing, and says how many stores a search has found', async () => {
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue()
  const moved = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue()
  const focused: unknown[] = []
  let latest: unknown
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => (latest = undefined))
  jest.spyOn(TextInput.prototype as TextInputInstance, 'focus').mockImplementation(function (this: {
    props: { testID: string; onFocus(event: object): void }
  }) {
    // A field that has the focus ignores this.
    if (latest === this.props.testID) return
    latest = this.props.testID
    focused.push(latest)
    act(() => this.props.onFocus({}))
  })
  opened()
  await confirm()
  await waitFor(() => expect(focused).toEqual(['collection-form-phone-number']))
  await confirm()
  await waitFor(() => expect(focused).toHaveLength(2))
  expect(screen.getByText("This field can't be empty")).toBeOnTheScreen()
  expect(moved).not.toHaveBeenCalled()

  await userEvent.type(screen.getByTestId('collection-form-phone-number'), '07700 900123')
  expect(screen.queryByText("This field can't be empty")).not.toBeOnTheScreen()
  await confirm()
  await waitFor(() => expect(moved).toHaveBeenCalledTimes(1))
  const search = screen.getByTestId('locality-query-input')
  expect(search).toHaveProp('accessibilityHint', expect.stringContaining('Please add a collection address'))
  const tellings = () => said.mock.calls.filter(([text]) => text === '2 stores found').length
  await lookAround('Bath')
  expect(tellings()).toBe(1)
  await lookAround('York')
  await waitFor(() => expect(tellings()).toBe(2))
})

it.each([
  ['refused', { status: 400 }],
  ['answered without a store', answered(null)],
])('saves only a store that is listed, and keeps it selected if saving is %s', async (_, failure) => {
  const { onComplete, sent } = opened(() => failure)
  await userEvent.type(screen.getByTestId('collection-form-phone-number'), '07700 900123')
  await lookAround('Bath')
  await userEvent.press(screen.getByTestId('collection-option-collect-2'))
  await lookAround('York')
  await confirm()
  expect(await screen.findByText('Please add a collection address')).toBeOnTheScreen()
  expect(sent()).toEqual([])

  await userEvent.press(screen.getByTestId('collection-option-collect-1'))
  await confirm()
  expect(await screen.findByText('Failed')).toBeOnTheScreen()
  expect(screen.getByTestId('collection-option-collect-1')).toBeChecked()
  expect(onComplete).not.toHaveBeenCalled()
})

it('opens the page of a store from the list', async () => {
  const push = jest.spyOn(navigation, 'push').mockReturnValue()
  opened()
  await lookAround('Bath')
  const [, second] = screen.getAllByText('See map & full store info')
  if (second) await userEvent.press(second)
  expect(push).toHaveBeenCalledWith('StoreInformation', expect.objectContaining({ storeId: '2' }))
})

it('searches for stores again if a town is chosen again after a failure', async () => {
  const answers = [{ status: 400 }, options]
  renderApp(<DispatchMethodCollection checkoutId="checkout-1" />, {
    answers: {
      '/api/rest/localities/autocomplete': towns,
      GetCheckoutCollectionOptions: () => answers.shift() ?? options,
    },
  })
  const choose = async () => {
    await userEvent.type(screen.getByTestId('locality-query-input'), 'town')
    await userEvent.press(await screen.findByText('Bath'))
  }
  await choose()
  await screen.findByText('Try again')
  await choose()
  expect(await screen.findByTestId('collection-option-collect-1')).toBeOnTheScreen()
})

it.each([
  [
    'does not keep one that is gone',
    false,
    { body: { data: { checkoutCollectionOptions: [aCollectionOption('1')] } } },
  ],
  ['keeps them if that fails', true, { status: 400 }],
])('asks again for the stores after a night, and %s', async (_, isKept, morningAnswer) => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear()
  const answers = [options, morningAnswer]
  const { backend } = renderApp(<DispatchMethodCollection checkoutId="checkout-1" />, {
    shopper: aShopper(),
    answers: {
      '/api/rest/localities/autocomplete': towns,
      GetCheckoutCollectionOptions: () => answers.shift() ?? { status: 400 },
    },
  })
  await userEvent.type(screen.getByTestId('collection-form-phone-number'), '07700 900123')
  await lookAround('Bath')
  await userEvent.press(screen.getByTestId('collection-option-collect-2'))
  const morning = Date.now() + 10 * 3_600_000
  jest.spyOn(Date, 'now').mockReturnValue(morning)
  for (const state of ['background', 'active'] as const)
    act(() => listen.mock.calls.forEach(([, change]) => change(state)))
  jest.mocked(Date.now).mockRestore()
  await waitFor(() => expect(backend.sentTo('GetCheckoutCollectionOptions')).toHaveLength(2))
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)))
  expect(Boolean(screen.queryByTestId('collection-option-collect-2'))).toBe(isKept)
  await confirm()
  expect(Boolean(screen.queryByText('Please add a collection address'))).toBe(!isKept)
})
