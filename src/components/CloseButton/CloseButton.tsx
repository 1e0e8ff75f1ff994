import type { StyleProp, ViewStyle } from 'react-native'
import { goBack } from '@/navigation/service/navigationService'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FauxLink } from '../FauxLink/FauxLink'
import { CrossIcon } from '../icons/CrossIcon'

export type CloseButtonProps = {
  /** Replaces the default action of going back. */
  onPress?: () => void
  /** Called after `onPress`, or after going back. */
  onClose?: () => void
  /** Set this on a background that does not follow the colour scheme. */
  display?: 'light' | 'dark'
  /** Keeps the button in the layout flow. Otherwise it is positioned over its parent's right edge. */
  inline?: boolean
  style?: StyleProp<ViewStyle>
}

const fixedColours = { light: Colours.INTERACTIVE_DARK, dark: Colours.INTERACTIVE_LIGHT }

export function CloseButton({ onPress = goBack, onClose, display, inline, style }: CloseButtonProps) {
  const color = useColour(display ? fixedColours[display] : Colours.INTERACTIVE)
  return (
    <FauxLink
      fauxLinkTestId="close-button"
      accessibilityLabel={translateTemplate`Close`}
      accessibilityHint={translateTemplate`Tap to close`}
      hitSlop={Spacing.S}
      icon={<CrossIcon svgTestID="close-button-icon" size={30} color={color} />}
      onPress={() => {
        onPress()
        onClose?.()
      }}
      style={[
        { position: inline ? 'relative' : 'absolute', right: 0, paddingTop: Spacing.XS, zIndex: 1 },
        style,
      ]}
    />
  )
}
