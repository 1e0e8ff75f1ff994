import { View, type StyleProp, type TextStyle } from 'react-native'
import { Countdown } from '@/composer/components/Countdown/Countdown'
import { dateUtils } from '@/regional/dates'

type DailyCountdownProps = {
  properties?: {
    /** The hour of the day at which the countdown ends. */
    endHour?: number
    /** How many hours before `endHour` the countdown appears. */
    countdownLength?: number
    label?: { after?: string }
  }
  textStyle?: StyleProp<TextStyle>
  testID?: string
}

/** Counts down to an hour of each day, in the last hours before it. */
export function DailyCountdown({ properties, textStyle, testID = 'daily-countdown' }: DailyCountdownProps) {
  // The React Compiler would cache the computed end time, even past midnight.
  'use no memo'
  const { endHour = 0, countdownLength = 24, label } = properties ?? {}
  if (!endHour) return null
  const end = dateUtils.getCountdownEndDateTime(endHour)
  const left = dateUtils.timeLeftHours({ endTime: end })
  if (left <= 0 || left > countdownLength) return null
  return (
    <View testID={testID}>
      <Countdown endDateTime={end} afterText={label?.after} showIcon textStyle={textStyle} />
    </View>
  )
}
