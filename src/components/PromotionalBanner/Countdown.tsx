import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { getCountdownLabels, timeLeftStr } from '@/regional/countdown'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FontStyle, FontWeight } from '@/theme/typeScale'
import { ClockIcon } from '../icons/ClockIcon'
import { Text } from '../Text/Text'

type CountdownProps = {
  /** Shows nothing unless it is false. */
  hidden?: boolean
  /** In milliseconds since the epoch. */
  endTime?: number
  /** The end as an ISO date. If it is given, the time left is shown to the second. */
  endDate?: string
  /** Shown after the time left. */
  text?: string
  icon?: boolean
  textStyle?: StyleProp<TextStyle>
  /** Called with false when the time is up. */
  setIsBannerEnabled?(isEnabled: boolean): void
}

const SECOND = 1000

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.XS },
  // Digits of equal width keep the text from jittering.
  digits: { fontVariant: ['tabular-nums'] },
  bold: { fontWeight: FontWeight.SEMI_BOLD },
  text: { color: Colours.DARK_GREY },
})

/** The time that a promotion has left. */
export function Countdown(props: CountdownProps) {
  const { hidden = true, endTime = 0, endDate = '', icon = true } = props
  const isRunning = () => !hidden && endTime > Date.now()
  const labelNow = () => {
    if (!isRunning()) return ''
    return endDate ? getCountdownLabels(endDate).label : timeLeftStr(endTime)
  }
  const [label, setLabel] = useState(labelNow)

  /** Returns false when the countdown is over. */
  const tick = useEffectEvent(() => {
    const next = labelNow()
    setLabel(next)
    if (!next) props.setIsBannerEnabled?.(false)
    return Boolean(next)
  })
  const begin = useEffectEvent(() => {
    if (isRunning()) return tick()
    // A countdown that was already over at the start does not hide the banner.
    setLabel('')
    return false
  })
  useEffect(() => {
    if (!begin()) return undefined
    const timer = setInterval(() => {
      if (!tick()) clearInterval(timer)
    }, SECOND)
    return () => clearInterval(timer)
  }, [hidden, endTime, endDate])

  if (!label) return null
  return (
    <View style={styles.row}>
      {icon && <ClockIcon color={Colours.DARK_GREY} />}
      <Text fontStyle={FontStyle.HEADING_FIVE} style={[styles.digits, props.textStyle ?? styles.bold]}>
        {label}
      </Text>
      {!!props.text && <Text style={styles.text}>{props.text}</Text>}
    </View>
  )
}
