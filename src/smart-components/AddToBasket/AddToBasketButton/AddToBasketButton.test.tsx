/*
 * Checks that the button does not take every error for a failed add. Each case presses it against
 * a fake backend whose answer holds both a basket and an error, then checks the shown text, the
 * notice and the tracking event.
 */
import { screen, userEvent } from '@testing-library/react-native'
import { aBasket, aBasketLine } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { AddToBasketButton } from './AddToBasketButton'

const tea = { id: 'tea', name: 'Tea', availability: { status: 'INSTOCK' } }

// The first and last cases both return a basket with the tea in it. Only the `failedStatus` of the
// first makes it count as not added.
it.each([
  [
    'the reason of a failed add',
    { failedStatus: 'OUTOFSTOCK' },
    'tea',
    'Failed',
    "We couldn't add the product to your basket because it's out of stock",
  ],
  [
    'an error and without the product',
    {},
    'soap',
    'Failed',
    "We couldn't add the product to your basket. Please try again later",
  ],
  ['an error about something else', {}, 'tea', 'Added', undefined],
])(
  'knows from a basket with %s whether the product was added',
  async (_, extensions, line, shown, notice) => {
    const basket = { ...aBasket({ items: [aBasketLine({ id: line })] }), status: null }
    const { backend } = renderApp(<AddToBasketButton product={tea} />, {
      answers: {
        GetBasket: { body: { data: { nativeBasket: aBasket() } } },
        AddToBasket: {
          body: { data: { addToNativeBasket: basket }, errors: [{ message: 'No', extensions }] },
        },
      },
    })
    await userEvent.press(screen.getByRole('button'))
    expect(await screen.findByText(shown)).toBeOnTheScreen()
    // The last case expects no particular notice, so nothing is asserted about one there.
    if (notice) expect(screen.getByText(notice)).toBeOnTheScreen()
    const reported = (await backend.told()).some(([, event]) => event === 'add_to_cart')
    // The event must be present after a successful add and absent after a failed one.
    expect(reported).toBe(shown === 'Added')
  },
)
