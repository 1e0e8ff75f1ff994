/*
 * Shows a card with four club benefits in two rows of two, or all in one column when stacked.
 * `onBreak` is handed to the texts through context, and `isStacked` from the same hook removes the
 * column styles from both rows at once, so they don't end up with different layouts.
 */
import { StyleSheet, View } from 'react-native'
import { BrokenWordContext, useBrokenWord } from '@/components/Text/brokenWord'
import { Card } from '@/composer/widgets/Card/Card'
import { IconText } from '@/composer/widgets/IconText/IconText'
import { Title } from '@/composer/widgets/Title/Title'
import { sharedRegionConfig, SupportedLocale } from '@/regional/sharedRegionConfig'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useIsDark } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'

/**
 * `row` and `benefit` belong together: within a row, `flex: 1` gives both benefits an equal width,
 * but in a column it would act on their height. Stacking therefore drops both.
 */
const styles = StyleSheet.create({
  // The form adds its own spacing to these margins.
  container: { marginTop: Spacing.S, marginBottom: Spacing.S },
  title: { marginBottom: Spacing.ML },
  row: { flexDirection: 'row', columnGap: Spacing.M },
  benefit: { flex: 1 },
  // The Dutch icons are always dark green, so on a dark card they need a light background.
  emblem: { padding: Spacing.S, borderRadius: 100, backgroundColor: Colours.KELP_50_TINT },
  last: { marginBottom: Spacing.S },
})

const card = {
  paddings: { top: 'ML', right: 'M', bottom: 'M', left: 'M' },
  background: { light: Colours.KELP_50_TINT },
} as const

/**
 * The nesting mirrors the layout, one inner array per row. The extra bottom margin goes to the row
 * with index 1, so a third row would need that check changed. Each `type` is also a React key and
 * must be unique within its row.
 */
const rows = () => [
  [
    { type: 'RewardsBonusPoints', text: translateTemplate`£3 towards your first money-off voucher` },
    { type: 'RewardsPoints', text: translateTemplate`4 points for every £1 you spend with us` },
  ],
  [
    { type: 'RewardsCoupon', text: translateTemplate`Quarterly money-off voucher` },
    { type: 'RewardsOffers', text: translateTemplate`Member-only offers and promotions` },
  ],
]

/** Lists the club's benefits for a shopper who becomes a member by registering. */
export function OCLBenefitsList() {
  const [isStacked, onBreak] = useBrokenWord()
  // The hook comes first because `&&` would skip it whenever the locale didn't match, and hooks
  // must run on every render. Dark mode with another locale gives false, so those icons get no
  // background.
  const needsEmblems = useIsDark() && sharedRegionConfig.locale === SupportedLocale.NL_NL
  return (
    <View testID="oclBenefits" style={styles.container}>
      <Card properties={card}>
        <Title
          properties={{
            text: translateTemplate`Your online account comes with:`,
            size: 'h5',
            align: 'center',
          }}
          style={styles.title}
        />
        <BrokenWordContext value={onBreak}>
          {rows().map((benefits, index) => (
            <View key={index} style={!isStacked && styles.row}>
              {benefits.map(({ type, text }) => (
                <IconText
                  key={type}
                  properties={{ icon: { type }, size: 40, text }}
                  iconStyle={needsEmblems && styles.emblem}
                  containerStyle={!isStacked && [styles.benefit, index === 1 && styles.last]}
                />
              ))}
            </View>
          ))}
        </BrokenWordContext>
      </Card>
    </View>
  )
}
