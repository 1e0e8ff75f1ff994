/*
 * Draws one order of the history as a card: status, number, total, date, its parcels and a button
 * that opens the order. `OrderListItem` cleans the nullable data first, and `ParcelOfOrder` then
 * draws each parcel with a sideways strip of product pictures and, where possible, a tracking
 * button. Details that are missing are left out instead of being shown as blanks. The order number
 * matters most, since both tracking and opening the order need it.
 */
import { FlatList, StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Divider } from '@/components/Divider/Divider'
import { getImageSet } from '@/components/Image/imageSource'
import { KeyValue } from '@/components/KeyValue/KeyValue'
import { OrderStatusBar } from '@/components/Orders/OrderStatusBar'
import { ParcelTitle, type ParcelPlace } from '@/components/Orders/ParcelTitle'
import { TrackParcelButton } from '@/components/Orders/TrackParcelButton'
import { PriceLabel } from '@/components/PriceLabel/PriceLabel'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import type { ListedOrder } from '../orderList'

type Parcel = NonNullable<NonNullable<ListedOrder['parcels']>[number]>

/**
 * The fields come straight from a query and may be null or absent.
 */
type OrderListItemProps = {
  statusTitle?: string | null
  statusDescription?: string | null
  statusIcon?: string | null
  orderNumber?: string | null
  /**
   * 0 is a real total and is shown, while null hides the label.
   */
  orderTotal?: number | null
  orderDate?: string | null
  parcels?: ListedOrder['parcels']
  /**
   * Called only with a number that is not empty.
   */
  onSelectItem(orderNumber: string): void
}

/**
 * Width and height share this value, which keeps the pictures square.
 */
const PICTURE = 100

/**
 * `strip` and `pictures` belong together. If the outer spacing were 16, the strip's margin of -16
 * would cancel the card's padding, and its content padding of 16 would line the first picture up
 * with the text again. The automatic margin of `amount` keeps the total at the right, even on a
 * line of its own or without an order number beside it.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: SPACING_OUTSIDE, gap: Spacing.M },
  facts: { alignItems: 'flex-start' },
  total: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    // With enlarged text, each of the two may need its own line.
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Spacing.M,
  },
  amount: { marginLeft: 'auto' },
  parcel: { gap: Spacing.S },
  // The strip reaches the edge of the screen, to show that it scrolls.
  strip: { flexGrow: 0, marginHorizontal: -SPACING_OUTSIDE },
  pictures: { paddingHorizontal: SPACING_OUTSIDE, gap: Spacing.S },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.LIGHT,
  },
  button: { flexGrow: 0 },
  track: { flexGrow: 0, marginTop: Spacing.S },
  divider: { marginVertical: Spacing.L },
})

/**
 * `at` holds the parcel's place and the number of parcels. Title and tracking button get the same
 * values, so the first of two parcels reads "Track parcel 1 of 2" on its button.
 */
function ParcelOfOrder({
  parcel,
  orderNumber,
  ...at
}: ParcelPlace & { parcel: Parcel; orderNumber?: string }) {
  // The strips give up `scrollsToTop` because on iOS a tap on the status bar works only if a
  // single scroll view on the screen accepts it. Of a product's image sets, only the first is
  // used. Tracking needs both a link and an order number.
  return (
    <View style={styles.parcel}>
      <ParcelTitle {...at} textTestId="order-parcel-title-label" />
      <FlatList
        testID="order-parcel-image-list"
        horizontal
        scrollsToTop={false}
        data={present(parcel.items)}
        keyExtractor={(item, index) => item.id ?? `${index}`}
        initialNumToRender={4}
        renderItem={({ item: { productData } }) => (
          <ProductPicture
            source={getImageSet(productData?.images?.[0])}
            imageTestID="order-item-product-image"
            accessibilityLabel={productData?.name ?? undefined}
            style={styles.picture}
          />
        )}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.pictures}
      />
      {!!parcel.trackingLink && !!orderNumber && (
        <TrackParcelButton
          {...at}
          orderId={orderNumber}
          trackingLink={parcel.trackingLink}
          touchableTestId="order-parcel-track-button"
          style={styles.track}
        />
      )}
    </View>
  )
}

/** An order in the shopper's history. */
export function OrderListItem(props: OrderListItemProps) {
  const { statusTitle, orderTotal, orderDate, onSelectItem } = props
  // `||` also turns an empty number into undefined, so the checks below have a single missing
  // value to deal with.
  const orderNumber = props.orderNumber || undefined
  // Places and count are both taken from this filtered list, so the places run from 1 to the count
  // without gaps.
  const parcels = present(props.parcels)
  // The total is checked by type, since a check for truthiness would hide an order that cost 0.
  // Without an order number the button stays visible, but pressing it does nothing and its label
  // is just "View Order"; for order 1 the label is "View Order 1".
  return (
    <View>
      <View style={styles.card}>
        <View>
          {!!statusTitle && (
            <Text
              fontStyle={FontStyle.HEADING_TWO}
              accessibilityRole="header"
              textTestId="order-item-status-title"
            >
              {statusTitle}
            </Text>
          )}
          <OrderStatusBar icon={props.statusIcon} statusDescription={props.statusDescription} />
        </View>
        <View style={styles.facts}>
          <View style={styles.total}>
            {!!orderNumber && (
              <KeyValue keyString={translateTemplate`Order no:`} keyValueTestId="order-order-number">
                <Text textTestId="order-order-number-label">{orderNumber}</Text>
              </KeyValue>
            )}
            {typeof orderTotal === 'number' && (
              <PriceLabel textTestId="order-total-label" containerStyle={styles.amount}>
                {orderTotal}
              </PriceLabel>
            )}
          </View>
          {!!orderDate && (
            <KeyValue keyString={translateTemplate`Order date:`} keyValueTestId="order-order-date">
              <Text textTestId="order-order-date-label">{orderDate}</Text>
            </KeyValue>
          )}
        </View>
        {parcels.map((parcel, index) => (
          <ParcelOfOrder
            key={parcel.id ?? index}
            parcel={parcel}
            orderNumber={orderNumber}
            place={index + 1}
            count={parcels.length}
          />
        ))}
        <Button
          type="primary"
          touchableTestId="order-item-view-order-button"
          text={translateTemplate`View Order`}
          // Without the order number, all these buttons would sound the same to a screen reader.
          accessibilityLabel={present([translateTemplate`View Order`, orderNumber]).join(' ')}
          onPress={() => orderNumber && onSelectItem(orderNumber)}
          style={styles.button}
        />
      </View>
      <Divider style={styles.divider} />
    </View>
  )
}
