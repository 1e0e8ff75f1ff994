/*
 * Renders an item with various price pairs and checks which current and former prices appear.
 */
import { render, screen } from '@testing-library/react-native'
import { UpcomingDeliveryItem } from './UpcomingDeliveryItem'

/**
 * The query returns an empty list when nothing matches, so a missing price compares as [].
 */
const texts = (id: string) => screen.queryAllByTestId(id).map(({ props }) => props.children as string)

it.each([
  [12.99, 5.99, ['£5.99'], ['£12.99']],
  [12.99, 12.99, ['£12.99'], []],
  [12.99, undefined, ['£12.99'], []],
  [0, 5.99, [], []],
  [undefined, 5.99, [], []],
])(
  'shows the right prices for an item of %p that is reduced to %p',
  (unitPrice, discountedPrice, price, before) => {
    render(
      <UpcomingDeliveryItem orderId="1" totalPrice={0} items={[{ id: '2', unitPrice, discountedPrice }]} />,
    )
    const id = 'upcoming-delivery-item-unit-price'
    expect([texts(id), texts(`${id}-was-price`)]).toEqual([price, before])
    // The total of 0 passed above must not draw a label.
    expect(screen.queryByTestId('upcoming-delivery-item-order-price-label')).toBeNull()
  },
)
