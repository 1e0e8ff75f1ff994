/*
 * Stacks an icon above a centred text, with default margins that a caller can override. Content
 * comes from the layout's properties, while the separate style props are for components that embed
 * this one, such as the category cards.
 */
import type { ComponentProps } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Icon, type ContentIcon } from '@/composer/components/Icon/Icon'
import type { Accessibility } from '@/composer/pressOf'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { TextWidget, type TextSize } from '../Text/TextWidget'

type IconTextProps = {
  properties?: { icon?: ContentIcon; size?: number; text?: string; accessibility?: Accessibility }
  textSize?: TextSize
  /**
   * The container and icon styles are applied after the defaults, so a margin given here wins.
   */
  containerStyle?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ViewStyle>
  textStyle?: ComponentProps<typeof TextWidget>['style']
}

/** An icon above its text. */
export function IconText({ properties, textSize, containerStyle, iconStyle, textStyle }: IconTextProps) {
  // The size next to the icon is the one that counts: it is set after the icon's own fields are
  // spread, and falls back to 24.
  const { icon, size, text, accessibility } = properties ?? {}
  return (
    <View
      testID={accessibility?.testID}
      style={[{ alignItems: 'center', marginBottom: Spacing.M + Spacing.S }, containerStyle]}
    >
      <View style={[{ marginBottom: Spacing.XS }, iconStyle]}>
        <Icon {...icon} size={size ?? 24} color={{ light: Colours.DARK_GREEN_LIGHT_VARIANT }} />
      </View>
      <TextWidget properties={{ text, size: textSize, align: 'center' }} style={textStyle} />
    </View>
  )
}
