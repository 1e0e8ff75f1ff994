/*
 * Shows four membership benefits, each an emblem with a line of text, in the shared grid. The
 * grid's default of two columns gives two rows of two. Emblems, stroke widths and texts are
 * separate lists joined by position, so a change in the order or length of one must be made in the
 * others too. The region decides which emblems are used, while the texts go through translation.
 */
import { StyleSheet, View } from 'react-native'
import { sharedRegionConfig, SupportedLocale } from '@/regional/sharedRegionConfig'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { RewardsBonusPointsIcon } from '../../icons/RewardsBonusPointsIcon'
import { RewardsBonusPointsNlIcon } from '../../icons/RewardsBonusPointsNlIcon'
import { RewardsCouponIcon } from '../../icons/RewardsCouponIcon'
import { RewardsCouponNlIcon } from '../../icons/RewardsCouponNlIcon'
import { RewardsOffersIcon } from '../../icons/RewardsOffersIcon'
import { RewardsOffersNlIcon } from '../../icons/RewardsOffersNlIcon'
import { RewardsPointsIcon } from '../../icons/RewardsPointsIcon'
import { RewardsPointsNlIcon } from '../../icons/RewardsPointsNlIcon'
import { IconText } from '../../IconText/IconText'
import { List } from '../../List/List'

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  // The emblems are dark green, on a dark screen too.
  emblem: { padding: Spacing.S, borderRadius: 100, backgroundColor: Colours.KELP_50_TINT },
})

/** Some emblems show currency and points, which differ in the Netherlands. */
const emblems = () =>
  sharedRegionConfig.locale === SupportedLocale.NL_NL
    ? [RewardsBonusPointsNlIcon, RewardsPointsNlIcon, RewardsCouponNlIcon, RewardsOffersNlIcon]
    : [RewardsBonusPointsIcon, RewardsPointsIcon, RewardsCouponIcon, RewardsOffersIcon]
/**
 * One width per emblem, in the same order for both sets of emblems.
 */
const strokeWidths = [2, 0.1, 0.3, 0.5]

/**
 * A function, so the texts are translated while rendering and not when the module loads, before
 * which a language might not have been chosen. The order must match the emblems.
 */
const benefits = () => [
  translateTemplate`300 bonus points when you join!`,
  translateTemplate`Collect 4 points for every £1 you spend`,
  translateTemplate`Convert your points into coupons`,
  translateTemplate`Exclusive offers`,
]

/** Lists the benefits of club membership. */
export const OCLBenefitsList = () => (
  <List listTestId="ocl-benefits-list-list" verticalSpacing={Spacing.M}>
    {emblems().map((Icon, index) => {
      // Index 2, for example, joins the coupon emblem, stroke width 0.3 and the text on converting
      // points into coupons, under a test id that ends in 3. The index also serves as the key,
      // which works because the list has a fixed order.
      const text = benefits()[index]
      return (
        <IconText
          key={index}
          iconTextTestId={`ocl-benefits-list-item-benefit-${index + 1}`}
          accessibilityLabel={translateTemplate`OCL Joining benefit`}
          accessibilityHint={text}
          isReadWhole
          fontStyle={FontStyle.SMALL}
          style={styles.row}
          Icon={
            <View style={styles.emblem}>
              <Icon size={40} strokeWidth={strokeWidths[index]} color={Colours.BRAND_PRIMARY} />
            </View>
          }
        >
          {text}
        </IconText>
      )
    })}
  </List>
)
