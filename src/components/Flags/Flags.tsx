/*
 * Lays a strip over the top of a product's picture, with at most one flag in each upper corner.
 * `CornerFlag` turns the backend's data into props for `Flag`, which then draws a text or a
 * picture. Without flags nothing is rendered, and an empty corner is skipped.
 */
import { StyleSheet, View } from 'react-native'
import type { ProductFlag, ProductFlags } from '@/products/products'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { Flag } from './Flag'

type FlagsProps = { flags?: ProductFlags | null; flagsTestId?: string }

const styles = StyleSheet.create({
  // Presses and drags pass through to the picture below.
  overlay: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10, pointerEvents: 'none' },
  flag: { top: Spacing.S },
})

const flaggedAs = (text: string) => translateTemplate`This product is flagged as ${text}`

/**
 * The props after the spread win over the overrides, so the corner alone decides the position. A
 * flag without a text gets neither a label nor a hint.
 */
function CornerFlag({ flag, position }: { flag: ProductFlag; position: 'left' | 'right' }) {
  const text = flag.overrides?.text
  return (
    <Flag
      {...flag.overrides}
      type={flag.type}
      position={position}
      flagAccessibilityLabel={text ? flaggedAs(text) : undefined}
      flagAccessibilityHint={text ?? undefined}
      style={styles.flag}
    />
  )
}

/** Shows the backend's flags for a product in the upper corners of its picture. */
export const Flags = ({ flags, flagsTestId }: FlagsProps) =>
  flags && (
    <View testID={flagsTestId} style={styles.overlay}>
      {flags.topLeft && <CornerFlag flag={flags.topLeft} position="left" />}
      {flags.topRight && <CornerFlag flag={flags.topRight} position="right" />}
    </View>
  )
