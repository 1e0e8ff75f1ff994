/*
 * Lays out a loaded order as one scrolling page, from its status and totals through parcels and
 * delivery to a carousel of its products. OrderDetails spreads the order into the section
 * components, and these pick the fields they need. Delivery, Points and OrderedProducts render
 * nothing when their data is missing, whereas Status is rendered either way. The page keeps no
 * state. Products in the carousel are opened from here, while OrderParcel opens those in the
 * parcels, so that the two lists are tracked apart.
 */
import { StyleSheet, View } from 'react-native'
import { Divider } from '@/components/Divider/Divider'
import { Fade } from '@/components/Fade/Fade'
import { OrderStatusBar } from '@/components/Orders/OrderStatusBar'
import { OrderSummary } from '@/components/OrderSummary/OrderSummary'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { Text } from '@/components/Text/Text'
import { AccountStackScreens } from '@/navigation/service/routes'
import { openProductFrom } from '@/products/openProductFrom'
import { translateTemplate } from '@/regional/translation'
import { AddressSummary } from '@/smart-components/AddressSummary/AddressSummary'
import { HorizontalProductList } from '@/smart-components/Product/ProductListing/HorizontalProductList'
import { Colours } from '@/theme/colours'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import { asProduct, type LoadedOrder } from '../orderedProducts'
import { OrderParcel } from './OrderParcel'
import { Section } from './Section'

const styles = StyleSheet.create({
  page: { ...formColumn, paddingTop: Spacing.M, paddingBottom: Spacing.M + SPACING_OUTSIDE },
  block: { marginHorizontal: SPACING_OUTSIDE },
  totals: { marginTop: Spacing.M },
  disclaimer: { marginTop: Spacing.M, color: Colours.MEDIUM_GREY },
  note: { marginTop: Spacing.M, marginHorizontal: SPACING_OUTSIDE },
  products: { marginTop: Spacing.L },
})

/**
 * The order may lack a status or a price summary, so the fields are read with optional chaining
 * and OrderSummary receives undefined for a missing amount. Unlike the other figures, the deposit
 * is handed over whole and not as an amount.
 */
function Status({ status, priceSummary: prices }: LoadedOrder) {
  return (
    <View style={styles.block}>
      <Text fontStyle={FontStyle.HEADING_TWO} accessibilityRole="header" textTestId="order-item-status-title">
        {status?.title}
      </Text>
      {!!status?.description && (
        <Fade visible>
          <OrderStatusBar icon={status.icon} statusDescription={status.description} />
        </Fade>
      )}
      <OrderSummary
        subtotal={prices?.totalPrice?.amount}
        deliveryTotal={prices?.deliveryCharge?.amount}
        discount={prices?.orderLevelPromotionSavings?.amount}
        couponTotal={prices?.totalCustomerDiscount?.amount}
        total={prices?.totalCharged?.amount}
        totalDeposit={prices?.totalDeposit}
        style={styles.totals}
      />
    </View>
  )
}

/**
 * The two sections are independent: an order can show a delivery type without an address, or an
 * address without a type.
 */
function Delivery({ fulfillment, deliveryLocation }: LoadedOrder) {
  // The empty object lets the destructuring work when there is no delivery location; address is
  // then undefined and its section is left out.
  const { address, recipient } = deliveryLocation ?? {}
  return (
    <>
      {!!fulfillment?.type && (
        <Section title={translateTemplate`Delivery type`} titleTestId="order-detail-delivery-title">
          <Text fontStyle={FontStyle.LARGE} textTestId="order-detail-delivery-type-title">
            {fulfillment.type}
          </Text>
          {!!fulfillment.description && <Text>{fulfillment.description}</Text>}
        </Section>
      )}
      {address && (
        <Section
          title={translateTemplate`Delivery Details`}
          titleTestId="order-detail-delivery-details-title"
          fullWidth
        >
          <AddressSummary
            showFullAddress
            address={{
              contact: recipient,
              address: {
                addressLine1: address.line1,
                addressLine2: address.line2,
                city: address.city,
                postalCode: address.postcode,
              },
            }}
          />
        </Section>
      )}
    </>
  )
}

/**
 * The points description decides about the whole section. Without it, a card description or
 * disclaimer is not shown either.
 */
function Points({ loyalty }: LoadedOrder) {
  if (!loyalty?.pointsDescription) return null
  return (
    <Section title={translateTemplate`Orchard Club`} titleTestId="order-detail-loyalty-title">
      <Text fontStyle={FontStyle.EXTRA_LARGE} textTestId="order-detail-loyalty-point-description">
        {loyalty.pointsDescription}
      </Text>
      {!!loyalty.cardDescription && (
        <Text fontStyle={FontStyle.MEDIUM} style={{ marginTop: Spacing.S }}>
          {loyalty.cardDescription}
        </Text>
      )}
      {!!loyalty.disclaimer && (
        <Text
          fontStyle={FontStyle.EXTRA_SMALL}
          textTestId="order-detail-points-disclaimer"
          style={styles.disclaimer}
        >
          {loyalty.disclaimer}
        </Text>
      )}
    </Section>
  )
}

/**
 * Created once for the module, as nothing in it depends on the order. The two strings are tracked
 * as the list's id and name, and the index given on opening as the position in that list.
 */
const openProduct = openProductFrom('order_detail_carousel', 'Order Detail Carousel', {
  within: AccountStackScreens.BROWSE,
})

function OrderedProducts({ items }: LoadedOrder) {
  // An item without a product keeps its place as an empty entry instead of being filtered out, so
  // that an index still matches the order's items. With a lost item followed by tea, the array is
  // [null, tea] and tea is tracked at index 1.
  const products = present(items).map((item) => item.productData && asProduct(item.productData))
  // Covers both an empty list and one whose entries are all empty, so that the section title does
  // not appear above nothing.
  if (!products.some(Boolean)) return null
  return (
    <HorizontalProductList
      sectionTitle={translateTemplate`Products in this order`}
      products={products}
      onSelectItem={(productId, index) => {
        // Relies on the index counting the same array that was passed as products. An empty entry
        // has nothing to open, so a press on it is ignored.
        const product = products[index]
        if (productId && product) openProduct(product, index)
      }}
      containerStyle={styles.products}
    />
  )
}

/**
 * The order number comes in as a separate prop, because the parcels need it for their tracking
 * button.
 */
export function OrderDetails({ order, orderId }: { order: LoadedOrder; orderId: string }) {
  // Place and count are both taken from this array, so they agree with the parcels on screen: of
  // two parcels, the first gets place 1 and count 2, the second place 2 and count 2. The index
  // also serves as the key for a parcel without an id.
  const parcels = present(order.parcels)
  return (
    <ScrollView style={styles.page}>
      <Status {...order} />
      <Divider />
      {parcels.length > 0 && (
        <Section
          title={translateTemplate`Order details`}
          titleTestId="order-detail-order-details-title"
          fullWidth
        >
          {parcels.map((parcel, index) => (
            <OrderParcel
              key={parcel.id ?? index}
              parcel={parcel}
              orderId={orderId}
              place={index + 1}
              count={parcels.length}
            />
          ))}
        </Section>
      )}
      <Delivery {...order} />
      <Points {...order} />
      {/* This note is not translated. */}
      <Text fontStyle={FontStyle.EXTRA_SMALL} style={styles.note}>
        Please visit the website to see your VAT receipts
      </Text>
      <OrderedProducts {...order} />
    </ScrollView>
  )
}
