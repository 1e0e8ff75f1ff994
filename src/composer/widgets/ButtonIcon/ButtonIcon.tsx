/*
 * Makes an icon pressable, with the link, action or analytics that a layout gives it or with a
 * handler from the parent.
 */
import type { ComponentProps } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Icon } from '@/composer/components/Icon/Icon'
import { Touchable } from '@/composer/components/Touchable/Touchable'
import { pressOf, type PressProperties } from '@/composer/pressOf'

type ButtonIconProps = {
  properties?: PressProperties & { icon?: ComponentProps<typeof Icon> }
  disabled?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * Nothing is rendered without properties. The result of `pressOf` is spread first, so the props
 * written after it win.
 */
export const ButtonIcon = ({ properties, disabled, onPress, style }: ButtonIconProps) =>
  properties && (
    <Touchable
      {...pressOf(properties)}
      accessibilityRole="button"
      hitSlop={10}
      disabled={disabled}
      onPress={onPress}
      isSingle // A second tap would undo or repeat the first, for example open another share sheet.
      style={style}
    >
      <Icon {...properties.icon} />
    </Touchable>
  )
