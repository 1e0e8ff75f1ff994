/*
 * Draws a ring and, when checked, a coloured dot inside it. It keeps no state: the caller passes
 * checked again after each change.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours, type ColourPair } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'

export type RadioProps = {
  /**
   * The outer width and height. At 20, the border of 1 and the inset of 3 on each side leave a dot
   * of 12.
   */
  size: number
  checked?: boolean
  /** The colour of the inner dot. */
  color?: string | ColourPair
  /**
   * Applied last, so it can override the ring's margin, size and border.
   */
  containerStyle?: StyleProp<ViewStyle>
  radioButtonTestId?: string
}

const sheet = createStyles({
  ring: {
    marginHorizontal: Spacing.S,
    borderRadius: 50,
    borderWidth: 1,
    borderColor: Colours.LIGHT_GREY,
    backgroundColor: Colours.WHITE,
  },
  checked: { borderColor: Colours.INTERACTIVE },
  dot: { position: 'absolute', inset: 3, borderRadius: 50 },
})

/** The circle of a radio button. It only shows the state; its parent handles the press. */
export function Radio({
  size,
  checked,
  color = Colours.INTERACTIVE,
  containerStyle,
  radioButtonTestId: id,
}: RadioProps) {
  const styles = useStyles(sheet)
  // The colour may be a light and dark pair, which a plain view cannot take, so it is resolved
  // first.
  const backgroundColor = useColour(color)
  return (
    <View
      testID={id}
      style={[styles.ring, { width: size, height: size }, checked && styles.checked, containerStyle]}
    >
      {checked && <View testID={`${id}-inner`} style={[styles.dot, { backgroundColor }]} />}
    </View>
  )
}
