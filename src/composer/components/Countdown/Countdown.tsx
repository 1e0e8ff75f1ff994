import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewInstance } from 'react-native'
import { TextWidget } from '@/composer/widgets/Text/TextWidget'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'
import { FontFamily } from '@/platform/fonts'
import { useWindowSize } from '@/platform/size'
import { getCountdownLabels } from '@/regional/countdown'
import { Spacing } from '@/theme/sizes'
import { Icon } from '../Icon/Icon'

type CountdownProps = {
  /** A string has to be in ISO format. */
  endDateTime: string | Date
  beforeText?: string
  afterText?: string
  showIcon?: boolean
  textStyle?: StyleProp<TextStyle>
}

const SECOND = 1000

const row = { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, marginTop: Spacing.XS } as const
// All digits have the same width, or the text would jitter every second.
const digits = { fontFamily: FontFamily.BOLD, fontVariant: ['tabular-nums'] } satisfies TextStyle

/** The time that is left, to the second. It goes away when the time is up. */
export function Countdown(props: CountdownProps) {
  const { endDateTime, beforeText, afterText, showIcon = false, textStyle } = props
  const window = useWindowSize()
  const view = useRef<ViewInstance>(null)
  const isFocused = useFocusCheck()
  const labelNow = () => getCountdownLabels(endDateTime, { beforeText, afterText }).label
  const [label, setLabel] = useState(labelNow)

  const tick = useEffectEvent(() => {
    const next = labelNow()
    if (!next || !view.current) return setLabel(next)
    // Skips the update on a covered page or below the visible area, where nobody would see it.
    if (!isFocused()) return
    view.current.measureInWindow((x, y, width, height) => {
      if (x + width > 0 && x < window.width && y + height > 0 && y < window.height) setLabel(next)
    })
  })
  useEffect(() => {
    const timer = setInterval(() => tick(), SECOND)
    return () => clearInterval(timer)
  }, [])

  if (!label) return null
  const align = StyleSheet.flatten(textStyle)?.textAlign ?? 'center'
  return (
    <View ref={view} style={row}>
      {showIcon && <Icon type="Clock" />}
      <TextWidget properties={{ text: label, size: 'h6', align }} style={[digits, textStyle]} />
    </View>
  )
}
