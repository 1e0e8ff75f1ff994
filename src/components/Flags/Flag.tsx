import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { portraitWidth } from '@/platform/size'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { RemoteSvg } from '../icons/ForeignSvg'
import { Image } from '../Image/Image'
import { Text } from '../Text/Text'

export type FlagProps = {
  /** "IMAGE" shows the `roundel`; all others are texts. */
  type?: string | null
  text?: string | null
  /** The address of a picture. */
  roundel?: string | null
  backgroundColor?: string | null
  color?: string | null
  /** Before the text. */
  icon?: ReactNode
  /** A tag at the left edge, or a circle near the right one. */
  position?: 'left' | 'right'
  style?: StyleProp<ViewStyle>
  flagTestId?: string
  flagAccessibilityLabel?: string
  flagAccessibilityHint?: string
}

// The size is capped because a wide window shows more products side by side, not wider ones.
const SIDE = Math.min(0.12 * portraitWidth(), normalizeSize(56))
const CIRCLE = 42

const styles = StyleSheet.create({
  drawing: { marginLeft: SPACING_OUTSIDE },
  picture: { width: SIDE, height: SIDE, marginLeft: SPACING_OUTSIDE, marginTop: SPACING_OUTSIDE },
  label: { position: 'absolute', zIndex: 10, flexDirection: 'row', alignItems: 'center' },
  // Leaves room for a circle beside it.
  left: { left: 0, maxWidth: '55%', paddingVertical: Spacing.XS, paddingHorizontal: Spacing.S },
  right: {
    right: SPACING_OUTSIDE,
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
  },
  inCircle: { fontSize: 16, lineHeight: 20, textAlign: 'center' },
  icon: { marginRight: Spacing.XS },
})

/** A badge on a product's picture. Its text and colours come from the backend. */
export function Flag(props: FlagProps) {
  const { type, text, roundel, backgroundColor, color, icon, position = 'left', flagTestId: id } = props
  if (type === 'IMAGE') {
    if (!roundel) return null
    return roundel.includes('.svg') ? (
      // Phones would remove a view that only has a label, and the tile would be read without it.
      <View
        collapsable={false}
        accessibilityRole="image"
        accessibilityLabel={props.flagAccessibilityLabel}
        style={styles.drawing}
      >
        <RemoteSvg uri={roundel} width={SIDE} height={SIDE} testID="flags-asset-svg" />
      </View>
    ) : (
      <Image
        source={{ uri: roundel }}
        accessibilityLabel={props.flagAccessibilityLabel}
        accessibilityIgnoresInvertColors
        imageTestID="flags-asset-image"
        style={styles.picture}
      />
    )
  }
  if (!text) return null
  return (
    <View
      testID={id}
      style={[styles.label, styles[position], !!backgroundColor && { backgroundColor }, props.style]}
    >
      {icon && <View style={styles.icon}>{icon}</View>}
      <Text
        fontStyle={position === 'left' ? FontStyle.EXTRA_SMALL : FontStyle.MEDIUM}
        // The circle does not grow with its text.
        maxFontSizeMultiplier={position === 'right' ? 1.2 : undefined}
        // The flag lies on a picture or on its own colour, so the text does not follow the colour scheme.
        display="dark"
        textTestId={id && `${id}-text`}
        accessibilityLabel={props.flagAccessibilityLabel}
        accessibilityHint={props.flagAccessibilityHint}
        style={[position === 'right' && styles.inCircle, !!color && { color }]}
      >
        {text}
      </Text>
    </View>
  )
}
