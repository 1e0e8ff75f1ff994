import { View } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { StarIcon } from '../icons/StarIcon'
import { shownRating } from './rating'

type StarsProps = {
  testID?: string
  rating: number
  size?: number
}

type RowProps = { testID: string; color: string; size: number }

const sheet = createStyles({
  row: { flexDirection: 'row' },
  // Cut exactly at its width: the stars in it keep theirs.
  filled: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
  star: { flexShrink: 0 },
})

const Row = ({ testID, color, size }: RowProps) => {
  const styles = useStyles(sheet)
  return [1, 2, 3, 4, 5].map((star) => (
    <StarIcon
      key={star}
      svgTestID={`${testID}-star-${star}`}
      filled
      color={color}
      size={size}
      style={styles.star}
    />
  ))
}

/** Five stars, gold up to the rating. */
export function Stars({ testID, rating, size = 20 }: StarsProps) {
  const styles = useStyles(sheet)
  return (
    <View testID={testID} style={styles.row}>
      <View>
        <View testID={`${testID}-unfilled-container`} style={styles.row}>
          <Row testID={`${testID}-unfilled`} color={Colours.LIGHT_GREY} size={size} />
        </View>
        <View
          testID={`${testID}-filled-container`}
          style={[styles.row, styles.filled, { width: `${shownRating(rating) * 20}%` }]}
        >
          <Row testID={`${testID}-filled`} color={Colours.MANGO} size={size} />
        </View>
      </View>
    </View>
  )
}
