/*
 * Puts the breakdown of an order above a divider, and below it a row with the number of items and
 * the total. The partial amounts are handed on to `OrderSummary` as they are. The total comes from
 * the caller and is not added up here, so the two have to be kept consistent there.
 */
import { StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Divider } from '../Divider/Divider'
import { OrderSummary, type OrderSummaryProps } from '../OrderSummary/OrderSummary'
import { PriceLabel } from '../PriceLabel/PriceLabel'
import { rowEnd } from '../RowItem/rowEnd'
import { Text } from '../Text/Text'

/**
 * Takes names and types from `OrderSummary`, which lets the remaining props be spread into it. A
 * further amount has to be added to this list before callers can pass it.
 */
type TotalProps = Pick<
  OrderSummaryProps,
  'deliveryTotal' | 'subtotal' | 'discount' | 'couponTotal' | 'totalDeposit'
> & {
  /** What is to be paid, if it is known. */
  amount: number | null | undefined
  /** How many units are bought. */
  items: number
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: SPACING_OUTSIDE },
  divider: { marginHorizontal: 0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.S },
})

/**
 * Singular and plural are separate whole templates, so that each can be translated on its own.
 * Zero takes the plural: "Total (0 items)".
 */
const titleText = (items: number) =>
  items === 1 ? translateTemplate`Total (${items} item)` : translateTemplate`Total (${items} items)`
/**
 * The amount can be a string because `Total` passes "-" when it is null or undefined. An amount of
 * 0 is kept and read out as such.
 */
const titleLabel = (amount: number | string, items: number) =>
  items === 1
    ? translateTemplate`Total value of the order is ${amount} with ${items} item`
    : translateTemplate`Total value of the order is ${amount} with ${items} items`

/** Shows the basket's total and its breakdown. */
export const Total = ({ amount, items, ...amounts }: TotalProps) => (
  <View style={styles.block}>
    <OrderSummary {...amounts} />
    <Divider style={styles.divider} />
    <View testID="basket-summary-total-header" style={styles.row}>
      <Text
        fontStyle={FontStyle.HEADING_TWO}
        textTestId="basket-summary-title"
        accessibilityLabel={titleLabel(amount ?? '-', items)}
        accessibilityHint={translateTemplate`Total value of the order`}
      >
        {titleText(items)}
      </Text>
      <PriceLabel
        size="large"
        direction="vertical"
        textTestId="basket-order-summary-subtotal-label"
        containerStyle={rowEnd}
      >
        {amount}
      </PriceLabel>
    </View>
  </View>
)
