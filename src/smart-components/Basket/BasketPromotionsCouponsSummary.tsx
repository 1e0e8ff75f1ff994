/*
 * Offers a field for codes and, once the basket has a discount, a collapsible list of them below
 * it. The summary decides whether that list exists and when it starts afresh, while `Discounts`
 * supplies the title with the count and the removal. Removal goes through the basket mutation, and
 * a failure becomes a notification.
 */
import { StyleSheet, View } from 'react-native'
import { trackExpandVoucherAccordion, trackShrinkVoucherAccordion } from '@/analytics/tracking/basket'
import { useRemoveVoucherOrCoupon } from '@/basket/useNativeBasketMutations'
import { Accordion } from '@/components/Accordion/Accordion'
import { ChevronDownIcon } from '@/components/icons/ChevronDownIcon'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import {
  PromotionAndCouponList,
  type PromotionAndCouponListProps,
} from '../PromotionAndCouponList/PromotionAndCouponList'
import { VoucherAndCouponInput } from '../VoucherAndCouponInput/VoucherAndCouponInput'
import { Sentence } from './Sentence'
import { summarySheet } from './summaryStyles'

/**
 * Taken from the list's own props, so both lists can be handed on unconverted. Neither may be null
 * or hold null; `BasketOrderSummary` sees to that.
 */
type SummaryProps = Pick<PromotionAndCouponListProps, 'promotions' | 'coupons' | 'oclCardNumber'>

const styles = StyleSheet.create({ heading: { marginBottom: Spacing.S } })

/**
 * The stem of the section's test ids. The tests open the section by this id with "-touchable"
 * added, so a change here has to be made there too.
 */
const id = 'basket-order-summary-accordion-voucher'

/** A title with the number of discounts. */
export const CouponsTitle = ({ promotionsCouponsLength: count }: { promotionsCouponsLength: number }) =>
  count > 0 && (
    <Sentence
      before={translateTemplate`You have `}
      number={count}
      after={count > 1 ? translateTemplate` active voucher codes` : translateTemplate` active voucher code`}
      testId={`${id}-subtitle`}
      textTestId={`${id}-sub-text`}
      numberTestId={`${id}-summary`}
    />
  )

/**
 * Mounted only with at least one discount, so the list inside is not shown empty.
 */
function Discounts(props: SummaryProps) {
  const { removeVoucherOrCoupon } = useRemoveVoucherOrCoupon()
  const notifyFailure = useNotifyFailure()
  const boxes = useStyles(summarySheet)
  const colour = useColour(Colours.INTERACTIVE)
  // The failure is handled here, so the list gets a promise that does not reject with it and needs
  // no error handling of its own.
  const remove = (code: string, oclCardNumber: string) =>
    removeVoucherOrCoupon(code, oclCardNumber).catch(notifyFailure)
  // The title counts promotions and coupons together: two promotions and one coupon give "You have
  // 3 active voucher codes".
  return (
    <Accordion.Item
      accordionItemTestId={id}
      containerStyle={boxes.box}
      contentContainerStyle={boxes.content}
      onSelect={(isExpanded) =>
        void (isExpanded ? trackExpandVoucherAccordion() : trackShrinkVoucherAccordion())
      }
      icon={<ChevronDownIcon size={28} color={colour} svgTestID={`${id}-icon`} />}
      title={
        <>
          <Text
            fontStyle={FontStyle.HEADING_FIVE}
            accessibilityLabel={translateTemplate`Your discounts`}
            accessibilityHint={translateTemplate`The discounts applied to your order`}
          >
            {translateTemplate`Your discounts`}
          </Text>
          <CouponsTitle promotionsCouponsLength={props.promotions.length + props.coupons.length} />
        </>
      }
    >
      <PromotionAndCouponList {...props} onRemovePromotionOrCoupon={remove} />
    </Accordion.Item>
  )
}

/** Shows the field for codes and lists the basket's discounts. */
export function BasketPromotionsCouponsSummary({ promotions, coupons, oclCardNumber }: SummaryProps) {
  // Serves both as the test for an empty list and as the key. Promotions "Seasonal offer" and "10%
  // off" with coupon id "3" give the key "Seasonal offer10% off3". A discount that is added,
  // removed or moved changes it; a different amount alone does not, so the section then stays as
  // it is.
  const discounts = [...promotions.map(({ promotion }) => promotion), ...coupons.map((coupon) => coupon.id)]
  // The code field stays outside the keyed part, so it is not remounted when an applied code
  // changes the discounts.
  return (
    <View>
      <Text
        fontStyle={FontStyle.HEADING_FIVE}
        accessibilityLabel={translateTemplate`Add voucher code`}
        accessibilityHint={translateTemplate`Add voucher codes to your order`}
        style={styles.heading}
      >
        {translateTemplate`Add voucher code`}
      </Text>
      <VoucherAndCouponInput
        oclCardNumber={oclCardNumber}
        placeholder={translateTemplate`Enter code`}
        buttonText={translateTemplate`Apply`}
        buttonType="primary"
      />
      {/* The key remounts the section, closed, whenever the discounts change. */}
      {discounts.length > 0 && (
        <Discounts
          key={discounts.join('')}
          promotions={promotions}
          coupons={coupons}
          oclCardNumber={oclCardNumber}
        />
      )}
    </View>
  )
}
