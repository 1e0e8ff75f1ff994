/*
 * Lays out the amounts of an order as rows, from the title down to the total. `OrderSummary`
 * calculates nothing except the minus sign of savings and coupons, so the caller has to pass
 * figures that agree. The subtotal and delivery rows keep their names even without an amount,
 * while the other parts disappear when their value is 0 or missing. Row amounts go through
 * `Value`, but the total has a `PriceLabel` of its own, which also receives the subtotal as the
 * former price.
 */
import { useState } from 'react'
// eslint-disable-next-line no-restricted-imports -- joins two of the app's texts into one line
import { Text as Line, View, type StyleProp, type ViewStyle } from 'react-native'
import { navigate } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle, FontWeight } from '@/theme/typeScale'
import { Fade } from '../Fade/Fade'
import { ToolTipIcon } from '../icons/ToolTipIcon'
import { KeyValue } from '../KeyValue/KeyValue'
import { PriceLabel } from '../PriceLabel/PriceLabel'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'
import { DepositReturnsLabel } from './DepositReturnsLabel'

/**
 * Null means the same as leaving the prop out: there is no amount to show.
 */
type Amount = number | null

export type OrderSummaryProps = {
  /**
   * The title is left out for 0 as well as for no count.
   */
  basketCount?: number | null
  /**
   * Also given to the total as its `wasPrice`. A subtotal of 20 with a total of 18 shows both
   * prices there, but with a total of 20 the price appears once.
   */
  subtotal?: Amount
  /** Pass no amount while the delivery charge is unknown; 0 means free. */
  deliveryTotal?: Amount
  /** What promotions save, as a positive amount. */
  discount?: Amount
  /** What coupons are worth, as a positive amount. */
  couponTotal?: Amount
  /**
   * Shown as it is given, so delivery, savings and coupons must already be included: 20 + 2.5 - 4
   * - 0.5 = 18.
   */
  total?: Amount
  /** An amount, or a text that holds one. */
  totalDeposit?: string | Amount
  /**
   * Changes only the name of the delivery row. Its amount still comes from `deliveryTotal`.
   */
  isCollection?: boolean
  style?: StyleProp<ViewStyle>
  testId?: string
}

/**
 * `saving` colours both the name and the amount of a savings or coupons row, so the two stay
 * alike.
 */
const sheet = createStyles({
  row: { flexDirection: 'row', alignItems: 'center' },
  total: { justifyContent: 'space-between', paddingVertical: Spacing.XS },
  totalPrefix: { marginRight: Spacing.M },
  saving: { color: Colours.PROMOTION },
  note: { color: { light: Colours.DARK_GREY, dark: Colours.LIGHT_GREY } },
  bold: { fontWeight: FontWeight.BOLD },
  unsettled: { marginRight: Spacing.XS },
})

/**
 * Singular and plural are two complete templates, so a translation can word each on its own. A
 * count of 1 gives "(1) item", and 3 gives "(3) items".
 */
const titleText = (count: number) =>
  count === 1
    ? translateTemplate`Order summary (${count}) item`
    : translateTemplate`Order summary (${count}) items`
const titleLabel = (count: number) => translateTemplate`The total number of items in the order is: ${count}`
/**
 * A number is formatted as a price, but a text is inserted unchanged. The text "1.50" therefore
 * appears without a currency sign unless it brings one.
 */
const includesText = (deposit: string | number) =>
  translateTemplate`Includes ${typeof deposit === 'number' ? formatAsPrice(deposit) : deposit}`

/**
 * `id` becomes part of the test ID, as in "order-summary-delivery-label". `isSaving` affects the
 * colour alone; the caller makes the amount negative.
 */
type ValueProps = { id: string; children: Amount; isSaving?: boolean; visible?: boolean }

function Value({ id, children, isSaving, visible = true }: ValueProps) {
  const styles = useStyles(sheet)
  return (
    <Fade visible={visible}>
      <PriceLabel
        size="small"
        direction="vertical"
        textTestId={`order-summary-${id}-label`}
        style={isSaving && styles.saving}
      >
        {children}
      </PriceLabel>
    </Fade>
  )
}

/**
 * Keeps the row's name in place and fades only the amount. When 20 is followed by 0, `visible`
 * turns false while `last` stays 20; a later 25 replaces it and shows again.
 */
function Subtotal({ amount }: { amount: Amount }) {
  // The last amount is kept while the row fades out, because an empty amount would read "FREE".
  const [last, setLast] = useState(amount)
  // Setting state while rendering makes React render again at once, before the outdated amount can
  // reach the screen. The comparison ends this: after `setLast(25)` both values are 25. Without
  // it, rendering would loop.
  if (amount && amount !== last) setLast(amount)
  return (
    <KeyValue keyString={translateTemplate`Subtotal`} keyValueTestId="order-summary-subtotal-key">
      <Value id="subtotal" visible={Boolean(amount)}>
        {last}
      </Value>
    </KeyValue>
  )
}

/**
 * Replaces the delivery amount while that is null or undefined. The text and icon form one button,
 * which leads to the delivery information.
 */
function UnsettledDelivery() {
  const styles = useStyles(sheet)
  const interactive = useColour(Colours.INTERACTIVE)
  return (
    <Touchable
      touchableTestId="order-summary-delivery-touchable"
      accessibilityRole="button"
      hitSlop={12}
      onPress={() => navigate(MainStackScreens.DELIVERY_INFORMATION_MODAL)}
      style={styles.row}
    >
      <Text fontStyle={FontStyle.SMALL} textTestId="order-summary-delivery-text" style={styles.unsettled}>
        {translateTemplate`Calculated after selection`}
      </Text>
      <ToolTipIcon color={interactive} />
    </Touchable>
  )
}

/** The totals of an order. A row without an amount is left out. */
export function OrderSummary(props: OrderSummaryProps) {
  const { basketCount, subtotal, deliveryTotal, discount, couponTotal, total, totalDeposit } = props
  const styles = useStyles(sheet)
  // The `!!` before a condition matters: `0 && ...` evaluates to 0, which React Native would try
  // to render as text outside a text element and fail. Delivery is tested by type instead, so that
  // 0 still counts as an amount.
  return (
    <View testID={props.testId ?? 'order-summary'} style={props.style}>
      {!!basketCount && (
        <Text
          fontStyle={FontStyle.HEADING_THREE}
          textTestId="order-summary-title"
          accessibilityLabel={titleLabel(basketCount)}
          accessibilityHint={translateTemplate`Order summary information`}
        >
          {titleText(basketCount)}
        </Text>
      )}
      <Subtotal amount={subtotal ?? null} />
      {!!totalDeposit && (
        <DepositReturnsLabel
          Icon={null}
          description={translateTemplate`Items in your basket, labelled with “Deposit” are subject to packaging tax. Multi-pack products will be taxed per item.`}
        >
          <Line>
            <Text fontStyle={FontStyle.SMALL} style={styles.note}>
              {[includesText(totalDeposit), ' ']}
            </Text>
            <Text fontStyle={FontStyle.SMALL} style={[styles.note, styles.bold]}>
              {translateTemplate`Deposit`}
            </Text>
          </Line>
        </DepositReturnsLabel>
      )}
      <KeyValue
        keyString={props.isCollection ? translateTemplate`Collection` : translateTemplate`Delivery`}
        keyValueTestId="order-summary-delivery-key"
      >
        {typeof deliveryTotal === 'number' ? (
          <Value id="delivery">{deliveryTotal}</Value>
        ) : (
          <UnsettledDelivery />
        )}
      </KeyValue>
      {!!discount && (
        <KeyValue
          keyString={translateTemplate`Savings`}
          keyValueTestId="order-summary-discount-key"
          textStyle={styles.saving}
        >
          <Value id="discount" isSaving>
            {-discount}
          </Value>
        </KeyValue>
      )}
      {!!couponTotal && (
        <KeyValue
          keyString={translateTemplate`Coupons`}
          keyValueTestId="order-summary-coupons-key"
          textStyle={styles.saving}
        >
          <Value id="coupons" isSaving>
            {-couponTotal}
          </Value>
        </KeyValue>
      )}
      {!!total && (
        <View style={[styles.row, styles.total]}>
          <Text
            fontStyle={FontStyle.EXTRA_LARGE}
            textTestId="order-summary-total-prefix"
            style={styles.totalPrefix}
          >
            {translateTemplate`Total`}
          </Text>
          <Fade visible>
            <PriceLabel
              size="medium"
              direction="horizontal"
              wasPrice={subtotal}
              textTestId="order-summary-total-label"
            >
              {total}
            </PriceLabel>
          </Fade>
        </View>
      )}
    </View>
  )
}
