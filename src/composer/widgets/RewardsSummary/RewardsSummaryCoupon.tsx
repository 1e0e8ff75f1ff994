/*
 * Draws a ticket around its children from plain views, without an image. It consists of a rounded
 * start, a strip of small outlined holes and a body that holds the content. The start and the body
 * leave their borders open where they face the strip, so the pieces read as one outline.
 */
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius } from '@/theme/sizes'

/**
 * Shared by the pieces, because a difference in colour would break the outline.
 */
const borderColor = Colours.OCL_DYNAMIC_TEXT
const radius = BorderRadius.MEDIUM

/**
 * Shrinking is weighted by width times `flexShrink`. With a body 80 wide, the weights are about 16
 * × 1000 and 80 × 1, so the start gives up nearly all of the missing space until it reaches its
 * minimum of 4. After that the body shrinks. The first and last holes lose their outer border and
 * are 6 high instead of 8, so they look cut off by the ticket's edge.
 */
const sheet = createStyles({
  ticket: { flexDirection: 'row', flexShrink: 1 },
  start: {
    width: 16,
    // On a small phone, this end of the ticket shrinks before the amount does.
    flexShrink: 1000,
    minWidth: 4,
    borderColor,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderStartWidth: 1,
    borderTopStartRadius: radius,
    borderBottomStartRadius: radius,
  },
  perforation: { width: 4, justifyContent: 'space-between' },
  hole: { height: 8, borderWidth: 1, borderRadius: 1, borderColor },
  first: { height: 6, borderTopWidth: 0 },
  last: { height: 6, borderBottomWidth: 0 },
  end: {
    flexShrink: 1,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderColor,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderEndWidth: 1,
    borderTopEndRadius: radius,
    borderBottomEndRadius: radius,
  },
})

/**
 * The holes take up 4 × 8 + 2 × 6 = 44 in height, and `space-between` spreads what is left of the
 * ticket's height over the gaps.
 */
const HOLES = 6

/** Draws a ticket shape around the voucher's value. */
export function RewardsSummaryCoupon({ children }: PropsWithChildren) {
  const styles = useStyles(sheet)
  return (
    <View style={styles.ticket}>
      <View style={styles.start} />
      <View style={styles.perforation}>
        {Array.from({ length: HOLES }, (_, index) => (
          <View
            key={index}
            style={[styles.hole, index === 0 && styles.first, index === HOLES - 1 && styles.last]}
          />
        ))}
      </View>
      <View accessible style={styles.end}>
        {children}
      </View>
    </View>
  )
}
