import { TouchableOpacity, type TouchableOpacityProps } from 'react-native'
import { hint } from '@/platform/hint'

export type TouchableProps = Omit<TouchableOpacityProps, 'testID'> & { touchableTestId?: string }

/** A pressable area that dims while it is pressed. */
export function Touchable({
  touchableTestId,
  activeOpacity = 0.6,
  accessibilityHint,
  ...rest
}: TouchableProps) {
  return (
    <TouchableOpacity
      {...rest}
      {...hint(accessibilityHint)}
      activeOpacity={activeOpacity}
      testID={touchableTestId}
    />
  )
}
