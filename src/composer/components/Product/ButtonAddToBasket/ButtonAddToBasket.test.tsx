/*
 * Renders three buttons inside the notification provider and drives them through the event bus,
 * with no server involved. Two buttons share product 1 and the third belongs to product 2, so each
 * check can tell what is tied to one button from what is tied to a product. Every test starts with
 * the first button already pressed and 100 ms elapsed on fake timers.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { InAppNotificationProvider } from '@/components/InAppNotification/InAppNotificationProvider'
import { eventBus } from '@/events/eventBus'
import { ButtonAddToBasket } from './ButtonAddToBasket'

// Registered before the hook that renders, so timers started by rendering or pressing are already
// fake.
beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const asked: unknown[] = []
// The subscription lasts for the whole file, so the array is emptied in place before each test
// rather than replaced.
eventBus.subscribe('incrementBasketItem', (item) => asked.push(item))

const buttons = () => screen.getAllByTestId('add-to-basket-button')
/** Returns each button's text, or undefined while it shows the spinner. */
const shown = () => buttons().map((button) => within(button).queryByText(/./)?.props.children)
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

const press = () => {
  fireEvent.press(screen.getByLabelText('Add two'))
  wait(100)
}

beforeEach(() => {
  asked.length = 0
  render(
    <InAppNotificationProvider>
      <ButtonAddToBasket skuId="1" qty={2} accessibilityLabel="Add two" />
      <ButtonAddToBasket skuId="1" />
      <ButtonAddToBasket skuId="2" />
    </InAppNotificationProvider>,
  )
  press()
})

it('shows a spinner only on the pressed button, but "Added" on all buttons of the product', () => {
  expect(asked).toEqual([{ skuId: '1', qty: 2 }])
  expect(shown()).toEqual([undefined, 'Add', 'Add'])
  // Success for product 2 must leave product 1's spinner running.
  act(() => eventBus.emit('basketUpdateSuccess', { skuId: '2', qty: 1, name: 'Tea' }))
  expect(shown()).toEqual([undefined, 'Add', 'Added'])
  act(() => eventBus.emit('basketUpdateSuccess', { skuId: '1', qty: 2, name: 'Honey' }))
  expect(shown()).toEqual(['Added', 'Added', 'Added'])
  expect(screen.getByText('Honey added to basket')).toBeOnTheScreen()
  wait(2000)
  expect(shown()).toEqual(['Add', 'Add', 'Add'])
})

it('shows "Failed", even right after a successful add, and can be pressed again', () => {
  act(() => eventBus.emit('basketUpdateSuccess', { skuId: '1', qty: 2, name: '' }))
  expect(screen.getByText('items added to basket')).toBeOnTheScreen()
  wait(1500)
  act(() => eventBus.emit('basketUpdateError', { skuId: '1', qty: 2 }))
  wait(1500)
  // By now 3000 ms have passed since the success but only 1500 ms since the error, so the end of
  // the earlier message must not clear "Failed".
  expect(shown()).toEqual(['Failed', 'Failed', 'Add'])
  press()
  // One request comes from the press in the setup, the other from the press above.
  expect(asked).toHaveLength(2)
})
