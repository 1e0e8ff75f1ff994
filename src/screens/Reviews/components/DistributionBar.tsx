/*
 * Draws one row of the rating chart: the number of stars, a star icon and a bar as long as the
 * share. The caller decides which rows exist; this component draws whatever share it gets.
 */
import { StyleSheet, View } from 'react-native'
import { Bar } from '@/components/Bar/Bar'
import { StarIcon } from '@/components/icons/StarIcon'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

/**
 * The percent runs from 0 to 100, not from 0 to 1. The testID is also the stem for the ids of the
 * number, the star and the bar.
 */
type DistributionBarProps = { testID: string; rating: number; percent: number }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  rating: { top: 2, minWidth: normalizeSize(16), marginRight: Spacing.XS, textAlign: 'center' },
  star: { marginRight: Spacing.M },
})

/**
 * The digit alone says little to a screen reader, so this label adds the share. Only a rating of 1
 * takes the singular 'star'.
 */
const shareLabel = (rating: number, percent: number) =>
  rating === 1
    ? translateTemplate`Reviews with ${rating} star - ${percent} percentage`
    : translateTemplate`Reviews with ${rating} stars - ${percent} percentage`

/** Shows the share of reviews that gave a certain number of stars. */
export const DistributionBar = ({ testID: id, rating, percent }: DistributionBarProps) => (
  <View testID={id} style={styles.row}>
    <Text
      fontStyle={FontStyle.HEADING_FOUR}
      textTestId={`${id}-rating`}
      accessibilityLabel={shareLabel(rating, percent)}
      style={styles.rating}
    >
      {rating}
    </Text>
    <StarIcon svgTestID={`${id}-star`} filled color={Colours.MANGO} style={styles.star} />
    <Bar testID={`${id}-bar`} percent={percent} color={Colours.MANGO} height={24} />
  </View>
)
