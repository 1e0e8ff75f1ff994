import { render, screen } from '@testing-library/react-native'
import { Colours } from '@/theme/colours'
import { PriceLabel, type PriceLabelProps } from './PriceLabel'

it.each<[string, PriceLabelProps, string]>([
  ['on a light ground', {}, Colours.BODY],
  ['on a dark ground', { display: 'light' }, Colours.LIGHT],
  [
    'that is reduced, whatever the caller wants',
    { wasPrice: 3, style: { color: 'white' } },
    Colours.PROMOTION.light,
  ],
])('can be read in the smallest size %s', (_, props, color) => {
  render(
    <PriceLabel size="extraSmall" textTestId="price" {...props}>
      {2}
    </PriceLabel>,
  )
  expect(screen.getByTestId('price')).toHaveStyle({ color })
})
