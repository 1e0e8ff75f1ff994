import { TouchableOpacity, type TouchableOpacityProps } from 'react-native'
import { hint } from '@/platform/hint'
import { touchArea } from '@/platform/touchArea'

export type TouchableProps = Omit<TouchableOpacityProps, 'testID'> & { touchableTestId?: string }

/** A pressable area that dims while it is pressed. */
export function Touchable({
  touchableTestId,
  activeOpacity = 0.6,
  accessibilityHint,
  children,
  ...rest
}: TouchableProps) {
  return (
    <TouchableOpacity
      {...rest}
      {...hint(accessibilityHint)}
      activeOpacity={activeOpacity}
      testID={touchableTestId}
    >
      {!rest.disabled && touchArea(rest.hitSlop)}
      {children}
    </TouchableOpacity>
  )
}
