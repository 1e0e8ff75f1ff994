/*
 * Draws a square button from two stacked layers: a filled blob of the full size and, over it, a
 * smaller icon in the background colour, which makes the icon look cut out. Both layers are
 * measured from `size`.
 */
import type { ComponentType } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import type { IconProps } from '../icons/createSvg'
import { Touchable } from '../Touchable/Touchable'
import { BlobIcon } from './BlobIcon'

type BlobIconButtonProps = {
  Icon: ComponentType<IconProps>
  size?: number
  onPress?: () => void
  accessibilityLabel?: string
  accessibilityHint?: string
  style?: StyleProp<ViewStyle>
  /**
   * Prefix of the test ids: `buy` gives `buy-touchable`, `buy-blob` and `buy-icon`.
   */
  blobButtonTestId?: string
}

/**
 * Each layer fills the button without taking part in its layout, so the one rendered later lies on
 * top.
 */
const centred = { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' } as const
// Icons grow with the window, the button does not: on a tablet the blob reaches beyond it.
const whole = { flexShrink: 0 }

/** An icon cut out of a blob. */
export function BlobIconButton(props: BlobIconButtonProps) {
  // The icon gets 0.58 of the size, so the default 52 gives an icon of 30.16.
  const { Icon, size = 52, onPress, blobButtonTestId: id } = props
  const blob = useColour(Colours.INTERACTIVE)
  const icon = useColour(Colours.BACKGROUND)
  return (
    <Touchable
      touchableTestId={id && `${id}-touchable`}
      accessibilityRole="button"
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      activeOpacity={0.2}
      onPress={() => onPress?.()}
      style={[{ width: size, height: size }, props.style]}
    >
      <View style={centred}>
        <BlobIcon svgTestID={id && `${id}-blob`} size={size} filled color={blob} style={whole} />
      </View>
      <View style={centred}>
        <Icon svgTestID={id && `${id}-icon`} size={0.58 * size} filled color={icon} style={whole} />
      </View>
    </Touchable>
  )
}
