/*
 * Wraps the shared Button in a centred shape of fixed width, either filled or outlined. The
 * outlined variant replaces the fill with a transparent background and sets its own border and
 * label colours for both schemes.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { Colours } from '@/theme/colours'
import { createStyles, useIsDark, useStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { FontStyle } from '@/theme/typeScale'

type CQAButtonProps = {
  /** The button's label. */
  children: string
  /**
   * Handed to Button unchanged.
   */
  onPress(): void
  /** Shows only an outline, for secondary actions. */
  outline?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * The height is a minimum, so a label that wraps can still make the button taller, while the width
 * stays put.
 */
const sheet = createStyles({
  button: { alignSelf: 'center', flexGrow: 0, width: normalizeSize(232), minHeight: 64 },
  outline: {
    backgroundColor: 'rgba(0, 0, 0, 0)',
    borderWidth: 2,
    borderColor: { light: Colours.SECONDARY_CTA, dark: Colours.PRIMARY_CTA },
  },
  outlineLabel: { color: { light: Colours.SECONDARY_CTA, dark: Colours.LIGHT } },
})

export function CQAButton({ children, onPress, outline, style }: CQAButtonProps) {
  const styles = useStyles(sheet)
  const type = useIsDark() ? 'primary' : 'secondary'
  return (
    <Button
      type={type}
      accessibilityLabel={children}
      onPress={onPress}
      style={[styles.button, outline && styles.outline, style]}
    >
      <Text
        fontStyle={FontStyle.BUTTON}
        display="light"
        allowFontScaling={false}
        style={outline && styles.outlineLabel}
      >
        {children}
      </Text>
    </Button>
  )
}
