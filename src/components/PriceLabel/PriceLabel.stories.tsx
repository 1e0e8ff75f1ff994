/*
 * Catalogue entries for `PriceLabel`, covering a plain price, a reduced one, and the reduced one
 * in other sizes and in a column.
 */
import { group, number, select } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { PriceLabel, type PriceLabelProps } from './PriceLabel'

/**
 * `as const` keeps the values as literal types, which the `size` and `direction` props require.
 */
const sizes = { small: 'small', medium: 'medium', large: 'large' } as const
const directions = { horizontal: 'horizontal', vertical: 'vertical' } as const

/**
 * The price is 20 unless a story passes children, and `??` lets a price of 0 through. With a
 * `wasPrice` of 22 the label counts as reduced, since 20 < 22, and shows both prices.
 */
const WrappedPriceLabel = (props: PriceLabelProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <PriceLabel size="small" direction="horizontal" {...props}>
      {props.children ?? 20}
    </PriceLabel>
  </Screen>
)

group('Components|PriceLabel')
  .add('default', () => <WrappedPriceLabel />)
  .add('discounted', () => <WrappedPriceLabel wasPrice={22} />)
  .add('medium', () => <WrappedPriceLabel wasPrice={22} size="medium" />)
  .add('large', () => <WrappedPriceLabel wasPrice={22} size="large" />)
  .add('vertical', () => <WrappedPriceLabel wasPrice={22} direction="vertical" />)
  .add('playground', () => (
    <WrappedPriceLabel
      wasPrice={number('wasPrice', 22)}
      size={select('size', 'small', sizes)}
      direction={select('direction', 'horizontal', directions)}
    >
      {number('children', 20)}
    </WrappedPriceLabel>
  ))
