/*
 * Draws the quiz's progress as a caption beside a bar. The bar's fill is a share of the track's
 * width: question 3 of 4 gives 100 / 4 * 3, so 75%, and the last question fills it.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FontWeight } from '@/theme/typeScale'

type ProgressProps = {
  steps?: number | null
  current: number
  backgroundColor?: string
  progressColor?: string
}

/**
 * The heights depend on each other: the track's 10 less its border of 2 above and below leaves the
 * fill's 6.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: Spacing.S,
    width: '100%',
  },
  caption: { flexShrink: 0, fontWeight: FontWeight.BOLD },
  // The bar has to shrink beside the caption on a narrow phone.
  track: {
    flexShrink: 1,
    width: 220,
    height: 10,
    borderWidth: 2,
    borderColor: Colours.WHITE,
    borderRadius: 5,
    overflow: 'hidden',
  },
  fill: { height: 6, borderRadius: 5 },
})

const captionOf = (current: number, steps: number) => translateTemplate`Question ${current} of ${steps}`

export function Progress({
  steps,
  current,
  backgroundColor = Colours.WHITE,
  progressColor = Colours.DARK_GREEN,
}: ProgressProps) {
  // Shows nothing until the number of steps is known. A count of 0 is caught here too, before the
  // width divides by it.
  if (!steps || !current) return null
  return (
    <View style={styles.row}>
      <Text style={styles.caption}>{captionOf(current, steps)}</Text>
      <View style={[styles.track, { backgroundColor }]}>
        <View
          style={[styles.fill, { backgroundColor: progressColor, width: `${(100 / steps) * current}%` }]}
        />
      </View>
    </View>
  )
}
