/*
 * Registers catalogue stories that draw one product tile in a half-width column. The stories share
 * a wrapper, which supplies a sample product and turns the optional buttons and notices off. It
 * spreads a story's own props last, so whatever a story passes replaces these defaults, and the
 * playground binds its props to editable controls.
 */
import { action, boolean, group, number, object, select } from '@catalogue'
import { ScrollView } from 'react-native'
import { Screen } from '@/components/Screen/Screen'
import { windowSize } from '@/platform/size'
import { sampleProduct } from '@/products/sample'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ListingItem, type ListingItemProps } from './ListingItem'

const buttonTypes = ['primary', 'secondary', 'danger', 'error', 'seasonal'] as const
/**
 * Matches the column below, which is half the window with the outer spacing on both sides. With a
 * window of 400 and a spacing of 16 it would be 200 - 32 = 168. It is worked out once, on loading.
 */
const itemSize = windowSize().width / 2 - 2 * SPACING_OUTSIDE

const WrappedListingItem = (props: ListingItemProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <ScrollView contentContainerStyle={{ width: '50%', paddingHorizontal: SPACING_OUTSIDE }}>
      <ListingItem
        product={sampleProduct}
        onPress={action('onPress')}
        itemSize={itemSize}
        buttonType="primary"
        priorityImage
        showWishListButton={false}
        showQuickAddButton={false}
        isNotifyEnabled={false}
        isSocialProofProductsEnabled={false}
        {...props}
      />
    </ScrollView>
  </Screen>
)

group('Components|Listing/ListingItem')
  .add('default', () => <WrappedListingItem />)
  .add('showWishListButton', () => <WrappedListingItem showWishListButton />)
  .add('showQuickAddButton', () => <WrappedListingItem showQuickAddButton />)
  .add('playground', () => (
    <WrappedListingItem
      product={object('product', sampleProduct)}
      itemSize={number('itemSize', itemSize)}
      showWishListButton={boolean('showWishListButton', false)}
      showQuickAddButton={boolean('showQuickAddButton', false)}
      buttonType={select('buttonType', 'primary', buttonTypes)}
      priorityImage={boolean('priorityImage', true)}
    />
  ))
