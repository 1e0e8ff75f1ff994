/*
 * Draws a pressable chip whose look and accessibility state both follow from the active prop. It
 * does not remember a choice: a press only calls onPress, and the caller has to pass a new active
 * value for the chip to change.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BORDER_WIDTH, BorderRadius, Spacing } from '@/theme/sizes'
import { Touchable } from '../Touchable/Touchable'
import { chosen } from './chosen'

type OptionButtonProps = {
  children?: ReactNode
  /**
   * Also called when the chip is already active, so the caller decides whether such a press clears
   * the choice or does nothing.
   */
  onPress?: () => void
  active?: boolean
  /** Applied last. */
  style?: StyleProp<ViewStyle>
  optionButtonTestId?: string
}

/**
 * The active style changes colours only. Border width and padding stay the same, so the chip keeps
 * its size when it is chosen.
 */
const sheet = createStyles({
  chip: {
    justifyContent: 'center',
    minHeight: 44,
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.M,
    borderRadius: BorderRadius.MEDIUM,
    borderWidth: BORDER_WIDTH,
    borderColor: { light: Colours.EXTRA_LIGHT_GREY, dark: Colours.DARK_GREY },
  },
  active: {
    borderColor: Colours.INTERACTIVE,
    backgroundColor: { light: Colours.BACKGROUND_LIGHT_GREEN, dark: 'transparent' },
  },
})

/** A bordered chip. The caller marks the chosen one. */
export function OptionButton({
  children,
  onPress,
  active = false,
  style,
  optionButtonTestId,
}: OptionButtonProps) {
  const styles = useStyles(sheet)
  return (
    <Touchable
      accessibilityRole="button"
      {...chosen(active)}
      touchableTestId={`${optionButtonTestId}-touchable`}
      activeOpacity={active ? 1 : undefined}
      onPress={() => onPress?.()}
      style={[styles.chip, active && styles.active, style]}
    >
      {children}
    </Touchable>
  )
}
