import { useState, type ReactNode } from 'react'
import { Pressable, View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { layoutEvents } from '@/events/eventBus'
import type { AnalyticsRecord } from '@/events/topics'
import { openLink } from '@/navigation/service/openLink'
import { hint } from '@/platform/hint'
import { pressKey } from '@/platform/pressKey'
import { touchArea } from '@/platform/touchArea'
import { handleAnalyticsEvent } from '../analytics'
import { useDebounce } from '@/utils/useDebounce'

/** A topic of the event bus, with its payload. */
export type Action = { type?: string; params?: object }

export type TouchableProps = Omit<PressableProps, 'children' | 'onPress' | 'style'> & {
  children?: ReactNode
  /** An app path or any address. It wins over an action. */
  link?: string
  action?: Action
  analytics?: AnalyticsRecord
  onPress?: () => void
  /** After `onPress`. */
  onSubmit?: () => void
  /** Milliseconds for which the press shows before anything happens. */
  delayOnPress?: number
  activeOpacity?: number
  withDebounce?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** Of the content, which is what dims. */
  style?: StyleProp<ViewStyle>
}

function follow(link: unknown, action: Action | undefined) {
  if (link) void openLink(String(link))
  else if (action?.type) layoutEvents.emit(action.type, action.params ?? {})
}

/** What widgets are pressed through. Without anything to do it is a plain view. */
export function Touchable({
  children,
  link,
  action,
  analytics,
  onPress,
  onSubmit,
  delayOnPress = 100,
  activeOpacity = 0.2,
  withDebounce = false,
  disabled,
  containerStyle,
  style,
  testID,
  accessibilityHint,
  accessibilityRole = link ? 'link' : 'button',
  ...rest
}: TouchableProps) {
  const [isPending, setPending] = useState(false)
  const debounce = useDebounce()

  const start = () => {
    setPending(true)
    // What it leads to happens also when the press itself makes this go away.
    setTimeout(() => {
      setPending(false)
      onPress?.()
      onSubmit?.()
      handleAnalyticsEvent(analytics)
      follow(link, action)
    }, delayOnPress)
  }
  const press = () => {
    // The second of two quick presses would do it all again.
    if (isPending) return
    if (withDebounce) debounce(start)
    else start()
  }

  if (!link && !action && !onPress)
    return (
      <View testID={testID} style={[containerStyle, style]}>
        {children}
      </View>
    )
  return (
    <Pressable
      {...rest}
      {...hint(accessibilityHint)}
      {...(accessibilityRole === 'link' && !disabled && pressKey('Enter', press))}
      accessibilityRole={accessibilityRole}
      disabled={disabled}
      onPress={press}
      testID={testID}
      style={containerStyle}
    >
      {!disabled && touchArea(rest.hitSlop)}
      <View testID={testID && `${testID}-inner`} style={[style, isPending && { opacity: activeOpacity }]}>
        {children}
      </View>
    </Pressable>
  )
}
