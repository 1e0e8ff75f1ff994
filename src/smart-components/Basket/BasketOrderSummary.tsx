/*
 * Puts the warning about removed coupons above an accordion with two sections, one for codes and
 * discounts and one for the loyalty card. It keeps no state and only prepares the props for each
 * section. The card number goes to both, because codes are added and removed together with it.
 */
import { StyleSheet, View } from 'react-native'
import type { BasketPromotion } from '@/basket/basketState'
import { Accordion } from '@/components/Accordion/Accordion'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { ERROR_TEXT } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { present } from '@/utils/present'
import type { BasketCoupon } from '../PromotionAndCouponList/PromotionAndCouponList'
import { BasketOCLSummary, type BasketOCLSummaryProps } from './BasketOCLSummary'
import { BasketPromotionsCouponsSummary } from './BasketPromotionsCouponsSummary'

export type BasketOrderSummaryProps = BasketOCLSummaryProps & {
  /**
   * The list, and single entries in it, may be null. `present` runs before the lists are passed
   * on, as the section below reads their lengths and entries without checks.
   */
  promotions?: readonly (BasketPromotion | null)[] | null
  coupons?: readonly (BasketCoupon | null)[] | null
  /** True if the coupons were removed because they are worth more than the basket. */
  couponsValueExceedsBasketTotal?: boolean | null
}

const styles = StyleSheet.create({
  warning: { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.M },
  accordion: { paddingHorizontal: SPACING_OUTSIDE },
})

/** Codes, discounts and the loyalty card of a basket. */
export function BasketOrderSummary(props: BasketOrderSummaryProps) {
  // Depends on the colour scheme, so it is added at render and cannot be part of the static style
  // sheet.
  const color = useColour(ERROR_TEXT)
  // The warning stays outside the accordion, so it can be read while the sections are closed.
  return (
    <View testID="basket-order-summary">
      {props.couponsValueExceedsBasketTotal && (
        <Text textTestId="coupons-warning-text" style={[styles.warning, { color }]}>
          {translateTemplate`Your coupons are worth more than your basket total, so we've removed them for now so you can use them next time!`}
        </Text>
      )}
      <Accordion accordionTestId="basket-order-summary-accordion" containerStyle={styles.accordion}>
        <BasketPromotionsCouponsSummary
          promotions={present(props.promotions)}
          coupons={present(props.coupons)}
          oclCardNumber={props.oclCardNumber}
        />
        <BasketOCLSummary
          rewardPoints={props.rewardPoints}
          oclCardNumber={props.oclCardNumber}
          oclCardStatus={props.oclCardStatus}
        />
      </Accordion>
    </View>
  )
}
