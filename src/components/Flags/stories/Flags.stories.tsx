/*
 * Catalogue entries for a product's pair of corner flags, shown from one sample object that the
 * playground lets the user edit.
 */
import { group, object } from '@catalogue'
import { ProductFlagType } from '@/products/products'
import { Colours } from '@/theme/colours'
import { Screen } from '../../Screen/Screen'
import { Flags } from '../Flags'

/**
 * Only the right corner is filled, so "16+" appears in the circle and the null corner draws
 * nothing.
 */
const sampleFlags = {
  topRight: {
    type: ProductFlagType.AGE16,
    overrides: { text: '16+', color: Colours.WHITE, backgroundColor: Colours.FLAG_AGE_RESTRICTION },
  },
  topLeft: null,
}

group('Components|Flags/Flags')
  .add('default', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <Flags flags={sampleFlags} flagsTestId="storybook-test-id" />
    </Screen>
  ))
  .add('playground', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <Flags flags={object('flags', sampleFlags)} flagsTestId="storybook-test-id" />
    </Screen>
  ))
