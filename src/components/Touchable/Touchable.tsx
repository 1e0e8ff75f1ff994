import { TouchableOpacity, type StyleProp, type TouchableOpacityProps, type ViewStyle } from 'react-native'
import { hint } from '@/platform/hint'
import { pressKey } from '@/platform/pressKey'
import { touchArea } from '@/platform/touchArea'
import { useTouchSlop } from './followsControl'

export type TouchableProps = Omit<TouchableOpacityProps, 'testID' | 'style'> & {
  touchableTestId?: string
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
  children,
  ...rest
}: TouchableProps) {
  const hitSlop = useTouchSlop(rest.hitSlop)
  return (
    <TouchableOpacity
      {...rest}
      {...hint(accessibilityHint)}
      {...keysOf(rest)}
      hitSlop={hitSlop}
      activeOpacity={activeOpacity}
      testID={touchableTestId}
    >
      {!rest.disabled && touchArea(hitSlop)}
      {children}
    </TouchableOpacity>
  )
}
