import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Touchable } from '@/composer/components/Touchable/Touchable'
import { pressOf, type PressProperties } from '@/composer/pressOf'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { TextWidget, type TextSize } from '../Text/TextWidget'

type TextLinkProps = {
  properties?: PressProperties & { text?: string; size?: TextSize }
  disabled?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  /** Styles the text. */
  fontStyle?: StyleProp<TextStyle>
}

export function TextLink({ properties, disabled, onPress, style, fontStyle }: TextLinkProps) {
  const { text, size, ...target } = properties ?? {}
  return (
    <Touchable
      {...pressOf(target)}
      accessibilityRole="link"
      activeOpacity={1}
      hitSlop={12}
      disabled={disabled}
      onPress={onPress}
      style={[style, { alignItems: 'center' }]}
    >
      <TextWidget
        properties={{ text, size: size ?? 'md' }}
        style={[{ color: useColour(Colours.INTERACTIVE) }, fontStyle]}
      />
    </Touchable>
  )
}
