/*
 * Checks the current price's colour in the smallest size, whose font style brings a colour of its
 * own.
 */
import { render, screen } from '@testing-library/react-native'
import { Colours } from '@/theme/colours'
import { PriceLabel, type PriceLabelProps } from './PriceLabel'

// In the last row 2 is below the `wasPrice` of 3, so the promotion colour must beat the caller's
// white.
it.each<[string, PriceLabelProps, string]>([
  ['on a light background', {}, Colours.BODY],
  ['on a dark background', { display: 'light' }, Colours.LIGHT],
  [
    'when reduced, whatever colour the caller passes',
    { wasPrice: 3, style: { color: 'white' } },
    Colours.PROMOTION.light,
  ],
])('has a readable colour in the smallest size %s', (_, props, color) => {
  render(
    <PriceLabel size="extraSmall" textTestId="price" {...props}>
      {2}
    </PriceLabel>,
  )
  expect(screen.getByTestId('price')).toHaveStyle({ color })
})
