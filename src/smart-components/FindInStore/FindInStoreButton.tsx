/*
 * Renders the store block of a product page in one of two forms, depending on whether
 * `useRememberedStore` yields a collection option for the SKU. Without one it is a button that
 * opens the store search; with one it is a card for that store, with a link to search again. Both
 * presses push the same modal screen through `openSearch` and then send their own analytics event.
 * The component keeps no state of its own, so a newly chosen store appears through the hook.
 */
import { StyleSheet, View } from 'react-native'
import { trackChangeStore, trackFindInStore } from '@/analytics/tracking/stores'
import { Button } from '@/components/Button/Button'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { GhostLoaderBasicRectangle } from '@/components/GhostLoader/GhostLoaderBasicRectangle'
import { MapPinIcon } from '@/components/icons/MapPinIcon'
import { OverlayGhostLoader } from '@/components/OverlayGhostLoader/OverlayGhostLoader'
import { rowEnd } from '@/components/RowItem/rowEnd'
import { StaticAlert, StaticAlertType } from '@/components/StaticAlert/StaticAlert'
import { Text } from '@/components/Text/Text'
import { push } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { isAvailable } from '@/products/products'
import { translateTemplate } from '@/regional/translation'
import { openStoreOf } from '@/stores/openStoreOf'
import { Colours } from '@/theme/colours'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle, FontWeight } from '@/theme/typeScale'
import { CollectionOption } from '../CollectionOptions/CollectionOption'
import { soughtInStore, soughtProduct } from './soughtProduct'
import { useRememberedStore } from './useRememberedStore'

export type FindInStoreButtonProps = {
  skuId?: string | null
  productId?: string | null
  availability?: { status?: string | null } | null
}

const styles = StyleSheet.create({
  block: { marginHorizontal: SPACING_OUTSIDE, marginVertical: Spacing.S, gap: Spacing.S },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.M },
  change: { fontWeight: FontWeight.SEMI_BOLD },
  button: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
})

/** Shows whether the chosen store has the product, or offers to choose a store. */
export function FindInStoreButton({ skuId, productId, availability }: FindInStoreButtonProps) {
  // The hook below must run on every render, so a missing SKU becomes an empty string here and the
  // early return has to wait until after the hooks.
  const sku = skuId ?? ''
  const { option, coordinates, isStockKnown, loading, isFirstLoad } = useRememberedStore(sku)
  const store = option?.storeDetails

  // The values are those of the current render. `storeId` is undefined while no option is known,
  // but coordinates from an earlier search are still passed on.
  const openSearch = () =>
    push(MainStackScreens.FIND_IN_STORE, {
      isModal: true,
      skuId: sku,
      productId: productId ?? '',
      storeId: store?.storeId ?? undefined,
      coordinates,
    })
  const change = () => {
    openSearch()
    // `option` is still the store shown when the link was pressed, so the event names the store
    // being changed, not the new one.
    trackChangeStore(soughtInStore(sku, option))
  }
  const find = () => {
    openSearch()
    // This form of the block has no store, so the event describes the product alone.
    trackFindInStore(soughtProduct(sku))
  }

  // A page that was opened by a link does not know its product at first.
  if (!sku) return null
  // This covers two cases: no store was chosen, or the remembered one is incomplete in the cache
  // and the query has not returned it.
  if (!option) {
    // The alert needs an availability that is present and not available. While `availability` is
    // null the stock is unknown, so only the button appears.
    const note = translateTemplate`We are out of stock for delivery but this item may be available in store`
    return (
      <View style={styles.block}>
        {availability && !isAvailable(availability) && (
          <StaticAlert type={StaticAlertType.INFO} text={note} accessibilityLabel={note} />
        )}
        <Button
          touchableTestId="find-in-store-widget-button"
          accessibilityLabel={translateTemplate`Open the find in store overlay`}
          accessibilityHint={translateTemplate`Tap to open the find in store overlay`}
          onPress={find}
        >
          <View style={styles.button}>
            <MapPinIcon color={Colours.WHITE} />
            <Text display="light" fontStyle={FontStyle.BUTTON} textTestId="find-in-store-widget-button-text">
              {translateTemplate`Find in store`}
            </Text>
          </View>
        </Button>
      </View>
    )
  }
  // An option may come from the cache alone, while the query runs or after it has failed;
  // `isStockKnown` is then false and `showStock` is turned off. The link is disabled during every
  // lookup, but the ghost loader covers the card only during the first.
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text
          fontStyle={FontStyle.HEADING_FOUR}
          textTestId="find-in-store-widget-title"
          accessibilityRole="header"
        >
          {translateTemplate`Find in store`}
        </Text>
        <FauxLink
          fauxLinkTestId="find-in-store-change"
          text={translateTemplate`Change store`}
          accessibilityLabel={translateTemplate`Change your find in store option`}
          accessibilityHint={translateTemplate`Tap to change your find in store option`}
          fontStyle={FontStyle.LINK_SMALL}
          textStyle={styles.change}
          disabled={loading}
          onPress={change}
          style={rowEnd}
        />
      </View>
      <OverlayGhostLoader
        loading={isFirstLoad}
        GhostLoaderComponent={<GhostLoaderBasicRectangle height={200} />}
      >
        <CollectionOption
          id={option.id ?? ''}
          active
          isSelectable={false}
          name={store?.name}
          address={store?.address}
          storeTimes={store?.storeTimes}
          distance={store?.distance}
          showStock={isStockKnown}
          inStock={store?.inStock}
          onPressLink={() => openStoreOf(option)}
        />
      </OverlayGhostLoader>
    </View>
  )
}
