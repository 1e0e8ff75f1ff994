/*
 * Turns the five shares into a headed column of bars, from five stars down to one. Ratings with a
 * share of 0 are left out, so the column can have fewer than five rows.
 */
import { View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import type { percentDistribution } from '../reviewFigures'
import { DistributionBar } from './DistributionBar'

type RatingDistributionProps = ReturnType<typeof percentDistribution> & { testID: string }

/** A bar for each number of stars that somebody gave. */
export function RatingDistribution({ testID: id, five, four, three, two, one }: RatingDistributionProps) {
  return (
    <View testID={id} style={{ marginBottom: Spacing.L }}>
      <Text
        fontStyle={FontStyle.HEADING_FOUR}
        textTestId={`${id}-header`}
        accessibilityRole="header"
        style={{ marginBottom: Spacing.S }}
      >
        {translateTemplate`Customer Rating`}
      </Text>
      {[five, four, three, two, one].map((percent, i) => {
        // The position gives the stars: index 0 is 5 and index 4 is 1, so the array must keep its
        // descending order. The test below compares with 0 explicitly, because a bare 0 would be
        // rendered as text outside a Text element, which React Native rejects.
        const stars = 5 - i
        return (
          percent !== 0 && (
            <DistributionBar key={stars} testID={`${id}-bar-${stars}`} rating={stars} percent={percent} />
          )
        )
      })}
    </View>
  )
}
