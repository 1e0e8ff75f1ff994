import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'
import { decoration, type IconProps } from '../icons/createSvg'
import { starOutline } from '../icons/StarIcon'
import { shownRating } from './rating'

export type StarsProps = {
  testID?: string
  rating: number
  size?: number
  /** Takes the place of the stars. */
  Icon?: ComponentType<IconProps>
  /** The number of the first star in the test ids. */
  firstStar?: number
}

type RowProps = Pick<StarsProps, 'testID' | 'Icon'> & { color: string; size: number; firstStar: number }

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // The filled row is clipped to its width. The stars inside it keep their size.
  filled: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
  star: { flexShrink: 0 },
})

const COUNT = 5
/** The side of one star's square. */
const SIDE = 24

function Row({ testID, Icon, color, size, firstStar }: RowProps) {
  const stars = Array.from({ length: COUNT }, (_, index) => ({
    index,
    id: testID && `${testID}-star-${firstStar + index}`,
  }))
  if (Icon) {
    return stars.map(({ index, id }) => (
      <Icon key={index} svgTestID={id} filled color={color} size={size} style={styles.star} />
    ))
  }
  // All stars are in one SVG, because a product list shows hundreds of them.
  return (
    <Svg
      width={COUNT * normalizeSize(size)}
      height={normalizeSize(size)}
      viewBox={`0 0 ${COUNT * SIDE} ${SIDE}`}
      fill={color}
      stroke={color}
      strokeWidth={2}
      strokeLinejoin="round"
      style={styles.star}
      {...decoration}
    >
      {stars.map(({ index, id }) => (
        <Path key={index} testID={id} d={`M${SIDE * (index + 0.5)} 2.5${starOutline}`} />
      ))}
    </Svg>
  )
}

/** Five stars, gold up to the rating. */
export function Stars({ testID, rating, size = 20, firstStar = 1, Icon }: StarsProps) {
  const rest = { size, firstStar, Icon }
  return (
    <View testID={testID} style={styles.row}>
      <View testID={testID && `${testID}-unfilled-container`} style={styles.row}>
        <Row {...rest} testID={testID && `${testID}-unfilled`} color={Colours.LIGHT_GREY} />
        <View
          testID={testID && `${testID}-filled-container`}
          style={[styles.row, styles.filled, { width: `${shownRating(rating) * 20}%` }]}
        >
          <Row {...rest} testID={testID && `${testID}-filled`} color={Colours.MANGO} />
        </View>
      </View>
    </View>
  )
}
