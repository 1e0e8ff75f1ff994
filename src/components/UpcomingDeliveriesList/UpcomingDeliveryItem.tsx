/*
 * Draws one upcoming order: a heading with date and total, the address, a row for each item, and
 * buttons to skip or edit it. Everything shown comes from the props and no state is kept here, so
 * a press only hands the order id back to the caller. A missing date, total, address, product name
 * or unit price leaves out just its own element.
 */
import { StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle, FontWeight } from '@/theme/typeScale'
import { unbroken } from '@/utils/text'
import { Button } from '../Button/Button'
import { ButtonGroup } from '../ButtonGroup/ButtonGroup'
import { Divider } from '../Divider/Divider'
import { getImageSet } from '../Image/imageSource'
import { KeyValue } from '../KeyValue/KeyValue'
import { PriceLabel } from '../PriceLabel/PriceLabel'
import { ProductPicture } from '../ProductPicture/ProductPicture'
import { Text } from '../Text/Text'

type Picture = { address?: string | null } | null

type UpcomingItem = {
  /**
   * Serves as the React key, so ids must differ within one order. Without an id the item's
   * position is used.
   */
  id?: string | null
  /**
   * Null and 0 both hide the price, even if a discounted price is set.
   */
  unitPrice?: number | null
  /**
   * Null or undefined means no reduction, and the unit price takes its place. A 0 is kept as a
   * price.
   */
  discountedPrice?: number | null
  /** The product's first picture is shown. A picture is one record, or a list with one record per resolution. */
  product?: { name?: string | null; images?: (Picture | Picture[])[] | null } | null
}

export type UpcomingDeliveryItemProps = {
  orderId: string
  items: UpcomingItem[]
  addressSummary?: string | null
  nextDate?: string | null
  /**
   * Shown as given, not added up from the items. Null and 0 hide it.
   */
  totalPrice?: number | null
  /**
   * Without a handler the button is still drawn, but a press does nothing. The same holds for
   * editing.
   */
  onPressSkip?(orderId: string): void
  onPressEdit?(orderId: string): void
}

const PICTURE = 100

/**
 * The facts column may shrink, so that a long product name wraps beside the picture instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: SPACING_OUTSIDE },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.M,
    marginBottom: Spacing.S,
  },
  address: { flexShrink: 0, alignSelf: 'flex-start', fontWeight: FontWeight.BOLD },
  item: { flexDirection: 'row', marginTop: Spacing.M },
  picture: { width: PICTURE, height: PICTURE, marginRight: Spacing.M, borderRadius: BorderRadius.MEDIUM },
  facts: { flexShrink: 1 },
  name: { marginBottom: Spacing.S },
  buttons: { marginTop: Spacing.M },
})

/**
 * The former price is always passed along. With a unit price of 12.99 and a discounted price of
 * 5.99, the label gets 5.99 as its price and 12.99 as wasPrice. Without a discount it gets 12.99
 * for both, and then no former price appears.
 */
const Item = ({ product, unitPrice, discountedPrice }: UpcomingItem) => (
  <View style={styles.item}>
    <ProductPicture
      source={getImageSet(product?.images?.[0])}
      imageTestID="upcoming-delivery-item-product-image"
      style={styles.picture}
    />
    <View style={styles.facts}>
      {!!product?.name && (
        <Text
          fontStyle={FontStyle.HEADING_FIVE}
          textTestId="upcoming-delivery-item-product-name"
          style={styles.name}
        >
          {unbroken(product.name)}
        </Text>
      )}
      {!!unitPrice && (
        <PriceLabel
          direction="horizontal"
          wasPrice={unitPrice}
          textTestId="upcoming-delivery-item-unit-price"
        >
          {discountedPrice ?? unitPrice}
        </PriceLabel>
      )}
    </View>
  </View>
)

/** The next order of a shopper's subscriptions, which can be skipped or changed. */
export function UpcomingDeliveryItem(props: UpcomingDeliveryItemProps) {
  // The conditions below turn values into booleans with !!, because React Native fails on a bare 0
  // that is rendered outside a Text.
  const { orderId, nextDate, totalPrice, addressSummary, onPressSkip, onPressEdit } = props
  return (
    <View testID="upcoming-delivery-item">
      <View style={styles.content}>
        <View style={styles.heading}>
          {!!nextDate && (
            <Text fontStyle={FontStyle.EXTRA_LARGE} textTestId="upcoming-delivery-item-next-date-label">
              {nextDate}
            </Text>
          )}
          {!!totalPrice && (
            <PriceLabel textTestId="upcoming-delivery-item-order-price-label">{totalPrice}</PriceLabel>
          )}
        </View>
        {!!addressSummary && (
          <KeyValue
            keyString={translateTemplate`Delivering to:`}
            keyValueTestId="upcoming-delivery-item-address-summary-key"
            textStyle={styles.address}
          >
            <Text textTestId="upcoming-delivery-item-address-summary-value">{addressSummary}</Text>
          </KeyValue>
        )}
        {props.items.map((item, index) => (
          <Item key={item.id ?? index} {...item} />
        ))}
      </View>
      <ButtonGroup style={styles.buttons}>
        <Button
          type="secondary"
          touchableTestId="upcoming-delivery-item-cancel-button"
          text={translateTemplate`Skip order`}
          accessibilityLabel={translateTemplate`Button to skip this order`}
          accessibilityHint={translateTemplate`Press to skip this order`}
          onPress={() => onPressSkip?.(orderId)}
        />
        <Button
          type="primary"
          touchableTestId="upcoming-delivery-item-edit-button"
          text={translateTemplate`Edit order`}
          accessibilityLabel={translateTemplate`Button to edit this order`}
          accessibilityHint={translateTemplate`Press to edit this order`}
          onPress={() => onPressEdit?.(orderId)}
        />
      </ButtonGroup>
      <Divider />
    </View>
  )
}
