import { TouchableOpacity, type StyleProp, type TouchableOpacityProps, type ViewStyle } from 'react-native'
import { hint } from '@/platform/hint'
import { pressKey } from '@/platform/pressKey'
import { usePress, type PressableProps } from '@/platform/pressable'
import { touchArea } from '@/platform/touchArea'
import { useTouchSlop } from './followsControl'
import { unheard } from './unheard'

export type TouchableProps = Omit<TouchableOpacityProps, 'testID' | 'style'> & {
  touchableTestId?: string
  /** The words on it. Screen readers read them after a label that leaves them out. */
  words?: string
  /** A checkbox is single anyway, as a second tap would take the tick away. */
  isSingle?: PressableProps['isSingle']
  style?: StyleProp<ViewStyle>
}

/**
 * Adds the key that a role lacks: Enter for links, Space for others. Buttons have both, and a tab row handles its own.
 */
function keysOf({ accessibilityRole: role, disabled, onPress }: TouchableProps) {
  if (!onPress || disabled || !role || role === 'button' || role === 'tab') return undefined
  return pressKey(role === 'link' ? 'Enter' : ' ', onPress as () => void)
}

/** A pressable area that dims while it is pressed. */
export function Touchable({
  touchableTestId,
  activeOpacity = 0.6,
  accessibilityHint,
  words,
  isSingle,
  children,
  ...rest
}: TouchableProps) {
  const hitSlop = useTouchSlop(rest.hitSlop)
  return (
    <TouchableOpacity
      {...rest}
      {...hint(accessibilityHint, unheard(words, rest.accessibilityLabel))}
      {...keysOf(rest)}
      onPress={usePress(rest.onPress, isSingle ?? rest.accessibilityRole === 'checkbox')}
      hitSlop={hitSlop}
      activeOpacity={activeOpacity}
      testID={touchableTestId}
    >
      {!rest.disabled && touchArea(hitSlop)}
      {children}
    </TouchableOpacity>
  )
}
