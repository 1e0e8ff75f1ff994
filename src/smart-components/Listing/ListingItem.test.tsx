/*
 * Checks the listing tiles inside the rendered app: which button a stock status leads to, when a
 * quick add is reported, and whether sparse product data can be drawn. The quick-add and
 * sparse-data tests also cover the compact tile, so both tiles must keep the same behaviour there.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { Product } from '@/products/products'
import { aBasket, aBasketLine } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { CompactListingItem } from './CompactListingItem'
import { ListingItem } from './ListingItem'

const tea = { id: 'tea', name: 'Tea', finalPrice: 2, availability: { status: 'INSTOCK' } }
/**
 * The basket in the answer holds a line whatever the status is, so only the status tells a success
 * from a refusal.
 */
const added = (status: string) => ({
  body: {
    data: {
      addToNativeBasket: {
        ...aBasket({ items: [aBasketLine()] }),
        status: [{ __typename: 'Status', skuId: 'tea', status }],
      },
    },
  },
})

it.each<
  [status: string | undefined, isNotifyEnabled: boolean, button: string, isOff: boolean, notices: number]
>([
  ['INSTOCK', true, 'Quick add, Tea', false, 0],
  ['LOWINSTOCK', false, 'Quick add, Tea', false, 0],
  ['EMWA', true, 'Notify me, Tea', false, 1],
  ['EMWA', false, 'Out of stock, Tea', true, 0],
  ['OUTOFSTOCK', true, 'Out of stock, Tea', true, 0],
  [undefined, true, 'Out of stock, Tea', true, 0],
])('offers for the stock %s, notify-me %s: %s', (status, isNotifyEnabled, button, isOff, notices) => {
  const product = { ...tea, availability: status ? { status } : null }
  renderApp(<ListingItem product={product} isNotifyEnabled={isNotifyEnabled} />)
  expect(screen.getByRole('button', { name: button }).props.accessibilityState?.disabled ?? false).toBe(isOff)
  // A disabled button carries the same words as the notice, so it adds one match. EMWA with
  // notify-me gives 1 + 0, and without it 0 + 1.
  expect(screen.queryAllByText('Out of stock')).toHaveLength(notices + (isOff ? 1 : 0))
})

it.each([ListingItem, CompactListingItem])(
  'reports a quick add only if the product was added',
  async (Tile) => {
    const onQuickAdd = jest.fn()
    const onPress = jest.fn()
    // The answer below reads this variable at the time of the request, so changing it later
    // changes the second answer.
    let status = 'OUTOFSTOCK'
    renderApp(<Tile product={tea} index={3} onQuickAdd={onQuickAdd} onPress={onPress} />, {
      answers: {
        AddToBasket: () => added(status),
        GetBasket: { body: { data: { nativeBasket: aBasket() } } },
      },
    })
    const add = screen.getByTestId('add-to-basket-button')
    fireEvent.press(add)
    expect(await screen.findByText(/out of stock/)).toBeOnTheScreen()
    expect(onQuickAdd).not.toHaveBeenCalled()

    status = 'ADDED'
    // A press on a disabled button would not reach its handler, so the second press waits.
    await waitFor(() => expect(add).toBeEnabled())
    fireEvent.press(add)
    await waitFor(() => expect(onQuickAdd).toHaveBeenCalledWith(tea, 3))
    expect(onPress).not.toHaveBeenCalled()
  },
)

const bare: Product = {}
/**
 * Unlike the empty product, this one has its fields present but null or half filled.
 */
const odd: Product = {
  id: null,
  name: null,
  images: [null, []],
  flags: {
    topLeft: { type: 'IMAGE', overrides: null },
    topRight: { type: null, overrides: { color: 'red' } },
  },
  promotions: [null, { text: 'Second' }],
  brand: null,
}
it.each([bare, odd])('draws a product of which hardly anything is known', (product) => {
  renderApp(
    <>
      <ListingItem product={product} isSocialProofProductsEnabled isNotifyEnabled />
      <CompactListingItem product={product} isSocialProofProductsEnabled isNotifyEnabled />
    </>,
  )
  expect(screen.getByTestId('listing-item-price')).toHaveTextContent('£ -')
  // Only the first promotion counts.
  expect(screen.queryByText('Second')).toBeNull()
})
