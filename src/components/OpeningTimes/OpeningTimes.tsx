import { StyleSheet, View } from 'react-native'
import { dateUtils, type WeekdayIdentifier } from '@/regional/dates'
import { translateTemplate } from '@/regional/translation'
import type { WeekHours } from '@/stores/openingTimes'
import { Colours } from '@/theme/colours'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { Text } from '../Text/Text'

type OpeningTimesProps = {
  times: WeekHours
  /**
   * The day to highlight. A caller whose page stays open passes it, so that the highlight moves when the day changes.
   */
  today?: WeekdayIdentifier
  /** Sets the rows closer together. */
  isCompact?: boolean
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: Spacing.S,
    paddingHorizontal: SPACING_OUTSIDE,
    borderLeftWidth: 3,
    borderLeftColor: 'transparent',
  },
  compact: { paddingVertical: Spacing.XS },
  today: { borderLeftColor: Colours.DARK_GREEN_LIGHT_VARIANT },
})

/** When a store is open, day by day. */
export function OpeningTimes({
  times,
  isCompact,
  today = dateUtils.getTodayDayIdentifier(),
}: OpeningTimesProps) {
  return Object.keys(times)
    .filter(dateUtils.isValidIdentifier)
    .map((day) => {
      const { opens, closes } = times[day] ?? {}
      return (
        <View
          key={day}
          testID={`opening-time-row-container-${day}`}
          style={[styles.row, isCompact && styles.compact, day === today && styles.today]}
        >
          <Text textTestId={`opening-time-row-day-label-${day}`}>
            {dateUtils.getDayNameForIdentifier(day)}
          </Text>
          <Text textTestId={`opening-time-row-time-range-label-${day}`}>
            {opens && closes ? `${opens}-${closes}` : translateTemplate`Closed`}
          </Text>
        </View>
      )
    })
}
