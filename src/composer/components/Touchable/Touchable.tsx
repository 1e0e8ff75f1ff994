import { useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useTouchSlop } from '@/components/Touchable/followsControl'
import { unheard } from '@/components/Touchable/unheard'
import { layoutEvents } from '@/events/eventBus'
import type { AnalyticsRecord } from '@/events/topics'
import { openLink } from '@/navigation/service/openLink'
import { hint } from '@/platform/hint'
import { pressKey } from '@/platform/pressKey'
import { Pressable, type PressableProps } from '@/platform/pressable'
import { touchArea } from '@/platform/touchArea'
import { handleAnalyticsEvent } from '../analytics'
import { useDebounce } from '@/utils/useDebounce'

/** A topic of the event bus, with its payload. */
export type Action = { type?: string; params?: object }

export type TouchableProps = Omit<PressableProps, 'children' | 'onPress' | 'style'> & {
  children?: ReactNode
  /** An app path or any URL. It takes precedence over `action`. */
  link?: string
  action?: Action
  analytics?: AnalyticsRecord
  onPress?: () => void
  /** Called after `onPress`. */
  onSubmit?: () => void
  /** How long the pressed state shows before anything happens, in milliseconds. */
  delayOnPress?: number
  activeOpacity?: number
  withDebounce?: boolean
  /** The words on it. Screen readers read them after a label that leaves them out. */
  words?: string
  containerStyle?: StyleProp<ViewStyle>
  /** Styles the content, which is the part that dims when pressed. */
  style?: StyleProp<ViewStyle>
}

function follow(link: unknown, action: Action | undefined) {
  if (link) void openLink(String(link))
  else if (action?.type) layoutEvents.emit(action.type, action.params ?? {})
}

/** Handles presses for widgets. When a press would do nothing, it renders a plain view. */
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
  words,
  accessibilityRole = link ? 'link' : 'button',
  ...rest
}: TouchableProps) {
  const [isPending, setPending] = useState(false)
  const debounce = useDebounce()
  const hitSlop = useTouchSlop(rest.hitSlop)

  const start = () => {
    setPending(true)
    // The timer is never cleared: the link or action must run even if the press unmounts this component.
    setTimeout(() => {
      setPending(false)
      onPress?.()
      onSubmit?.()
      handleAnalyticsEvent(analytics)
      follow(link, action)
    }, delayOnPress)
  }
  const press = () => {
    // The second of two quick presses would repeat the action.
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
      {...hint(accessibilityHint, unheard(words, rest.accessibilityLabel))}
      {...(accessibilityRole === 'link' && !disabled && pressKey('Enter', press))}
      accessibilityRole={accessibilityRole}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={press}
      testID={testID}
      style={containerStyle}
    >
      {!disabled && touchArea(hitSlop)}
      <View testID={testID && `${testID}-inner`} style={[style, isPending && { opacity: activeOpacity }]}>
        {children}
      </View>
    </Pressable>
  )
}
