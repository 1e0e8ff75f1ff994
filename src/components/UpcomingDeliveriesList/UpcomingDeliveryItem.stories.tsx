/*
 * Registers three entries for the upcoming delivery block: a plain one, one with a reduced price
 * and one driven by controls. They share a base delivery, over which an entry lays the props that
 * should differ.
 */
import { group, number, text } from '@catalogue'
import { sampleProduct } from '@/products/sample'
import { Screen } from '../Screen/Screen'
import { UpcomingDeliveryItem, type UpcomingDeliveryItemProps } from './UpcomingDeliveryItem'

const name = 'Hedgerow Porridge Oats, 1 kg'
/**
 * Falls back to an empty address if the sample has no image, or if its first image has no record.
 */
const address = sampleProduct.images[0]?.[0]?.address ?? ''
/**
 * Builds one item. item(12.99) has two equal prices, while item(5.99) costs 5.99 against the
 * default unit price of 12.99.
 */
const item = (
  discountedPrice: number,
  unitPrice = 12.99,
  product = { id: '204816', name, images: [[{ address }]] },
) => ({ id: '5f0c1d9e-7d43-4c55-9a52-0f6f6f1f2b7a', discountedPrice, unitPrice, product })

const delivery: UpcomingDeliveryItemProps = {
  orderId: 'c2b6a8de-31f4-4f0e-8a35-6d2f4a1b9c07',
  addressSummary: '14 Meadowsweet Lane, Nether Wrenford, ZW3 8QT',
  totalPrice: 12.99,
  nextDate: 'Aug 10th',
  items: [item(12.99)],
}

/**
 * An items prop replaces the base list as a whole; the lists are not merged.
 */
const WrappedItem = (props: Partial<UpcomingDeliveryItemProps>) => (
  <Screen analyticsName={null} screenTestId="storybook-upcoming-delivery-item-container">
    <UpcomingDeliveryItem {...delivery} {...props} />
  </Screen>
)

group('Components|UpcomingDeliveryItem')
  .add('default', () => <WrappedItem />)
  .add('discounted price', () => <WrappedItem items={[item(5.99)]} />)
  .add('playground', () => (
    <WrappedItem
      addressSummary={text('Address summary', delivery.addressSummary ?? '')}
      totalPrice={number('Order price', 12.99)}
      nextDate={text('Next order date', 'Aug 10th')}
      items={[
        item(number('Item discounted price', 11.99), number('Item unit price', 12.99), {
          id: '204816',
          name: text('Item name', name),
          images: [[{ address: text('Item image address', address) }]],
        }),
      ]}
    />
  ))
