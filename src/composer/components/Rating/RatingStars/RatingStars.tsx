import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import type { IconProps } from '@/components/icons/createSvg'
import { StarIcon } from '@/components/icons/StarIcon'
import { shownRating } from '@/components/Stars/rating'
import { Colours } from '@/theme/colours'

type RatingStarsProps = {
  rating: number
  size?: number
  testID?: string
  Icon?: ComponentType<IconProps>
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Cut exactly at its width: the icons in it keep theirs.
  filled: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
  icon: { flexShrink: 0 },
})

const icons = (Icon: ComponentType<IconProps>, size: number, color: string, testID: string | undefined) =>
  [0, 1, 2, 3, 4].map((i) => (
    <Icon
      key={i}
      svgTestID={testID && `${testID}-star-${i}`}
      filled
      color={color}
      size={size}
      style={styles.icon}
    />
  ))

/** Five icons, gold up to the rating. */
export const RatingStars = ({ rating, size = 20, testID, Icon = StarIcon }: RatingStarsProps) => (
  <View style={styles.row}>
    <View>
      <View testID={testID && `${testID}-unfilled-container`} style={styles.row}>
        {icons(Icon, size, Colours.LIGHT_GREY, testID && `${testID}-unfilled`)}
      </View>
      <View
        testID={testID && `${testID}-filled-container`}
        style={[styles.row, styles.filled, { width: `${shownRating(rating) * 20}%` }]}
      >
        {icons(Icon, size, Colours.MANGO, testID && `${testID}-filled`)}
      </View>
    </View>
  </View>
)
