/*
 * Renders one parcel of an order: its title, its items and, if there is a link, a button to track
 * it. OrderParcel passes the items to OrderedItem together with their position in this parcel, and
 * a press on an item opens its product with that position for tracking. Prices and quantities are
 * read from the parcel item, while the name, picture, size and deposit come from its product data.
 */
import { View } from 'react-native'
import { DepositReturnsLabel } from '@/components/OrderSummary/DepositReturnsLabel'
import { ParcelTitle, type ParcelPlace } from '@/components/Orders/ParcelTitle'
import { TrackParcelButton } from '@/components/Orders/TrackParcelButton'
import { Touchable } from '@/components/Touchable/Touchable'
import { AccountStackScreens } from '@/navigation/service/routes'
import { openProductFrom } from '@/products/openProductFrom'
import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'
import { BasketListItem } from '@/smart-components/Basket/BasketListItem'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { present } from '@/utils/present'
import { asProduct, type OrderParcel as Parcel } from '../orderedProducts'

/**
 * Both the list and its entries can be null in the query's result, so null is removed twice to
 * reach the type of a single item.
 */
type ParcelItem = NonNullable<NonNullable<Parcel['items']>[number]>

/**
 * The wrapper draws the border and the line's own border is switched off. The deposit label sits
 * between them, so the divider ends up below the label and not between a product and its deposit.
 */
const sheet = createStyles({
  title: { marginHorizontal: SPACING_OUTSIDE },
  item: { borderBottomWidth: 1, borderColor: Colours.BACKGROUND_ALTERNATIVE },
  line: { borderBottomWidth: 0 },
  deposit: { alignSelf: 'flex-end', marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.M },
  button: { flexGrow: 0, marginHorizontal: SPACING_OUTSIDE, marginVertical: Spacing.M },
})

const productLabel = (name: string) => translateTemplate`Tap to view product ${name}`
const productHint = (name: string) => translateTemplate`Shows detail for product ${name}`

const openProduct = openProductFrom('order_detail_item_list', 'Order Detail Item List', {
  within: AccountStackScreens.BROWSE,
})

/**
 * The product data may be missing. The row is then still shown with the item's prices and
 * quantity, but with an empty name and no picture, size or deposit.
 */
function OrderedItem({ item, index }: { item: ParcelItem; index: number }) {
  const styles = useStyles(sheet)
  const { id, productData } = item
  const name = productData?.name ?? ''
  const deposit = productData?.deposit
  // A quantity of 2 gives '2x, ' followed by the formatted price; a missing quantity counts as 0.
  // The accessibility label names only the product, so these amounts are passed separately.
  const amounts = [`${item.quantity ?? 0}x`, formatAsPrice(item.orderFinalPrice)].join(', ')
  const open = () => {
    // Without an id there is no product to open, so the press does nothing.
    if (!id) return
    const product = productData && asProduct(productData)
    // The id is written last, so the item's own id wins over the one in the product data.
    // Spreading a missing product adds nothing, which leaves just the id to open the product with.
    openProduct({ ...product, id }, index)
  }
  return (
    <View style={styles.item}>
      <Touchable
        touchableTestId="order-detail-parcel-touchable"
        accessibilityRole="button"
        accessibilityLabel={productLabel(name)}
        accessibilityHint={productHint(name)}
        words={amounts}
        onPress={open}
      >
        <BasketListItem
          skuId={id ?? ''}
          name={name}
          quantity={item.quantity ?? 0}
          images={productData?.images?.[0]}
          finalPrice={item.orderFinalPrice}
          listPrice={item.orderListPrice}
          sizeValue={productData?.quantity?.value}
          sizeUnit={productData?.quantity?.unit}
          style={styles.line}
        />
      </Touchable>
      {/* The deposit label is outside the line, because the line is itself a button. */}
      {deposit?.unitPrice && deposit.totalPrice && (
        <DepositReturnsLabel {...deposit} amount={deposit.totalPrice} style={styles.deposit} />
      )}
    </View>
  )
}

/** Shows one parcel of an order, with its items. */
export function OrderParcel({ parcel, orderId, ...at }: ParcelPlace & { parcel: Parcel; orderId: string }) {
  // The remaining props in at give the parcel's place among the others. The title and the tracking
  // button receive the same values, so they refer to the same parcel.
  const styles = useStyles(sheet)
  return (
    <View>
      <ParcelTitle {...at} textTestId="order-detail-parcel-title" style={styles.title} />
      {present(parcel.items).map((item, index) => (
        <OrderedItem key={item.id ?? index} item={item} index={index} />
      ))}
      {!!parcel.trackingLink && (
        <TrackParcelButton
          {...at}
          orderId={orderId}
          trackingLink={parcel.trackingLink}
          touchableTestId="order-detail-parcel-track-button"
          style={styles.button}
        />
      )}
    </View>
  )
}
