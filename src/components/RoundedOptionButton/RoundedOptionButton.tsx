/*
 * Draws a pill that is either chosen or not and tells its parent about presses. It holds no state:
 * `optionSelected` picks the colours and also decides what a press reports, so the choice changes
 * only when the parent passes a new value.
 */
import { hint } from '@/platform/hint'
import { Pressable } from '@/platform/pressable'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BORDER_WIDTH, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { chosen } from '../OptionButton/chosen'
import { Text } from '../Text/Text'

export type RoundedOptionButtonProps = {
  optionLabel?: string
  optionValue?: string
  optionSelected?: boolean
  /** Gets the value when the chip is chosen, and nothing when it no longer is. */
  onPress?: (value?: string) => void
  /** Position in its strip. */
  index?: number
  accessibilityLabel?: string
  accessibilityHint?: string
  roundedOptionButtonTestId?: string
}

/**
 * The selected styles change only the fill and the label colour. The border stays, so the pill
 * keeps its size.
 */
const sheet = createStyles({
  pill: {
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.M,
    borderRadius: 100,
    borderWidth: BORDER_WIDTH,
    borderColor: Colours.INTERACTIVE,
    backgroundColor: Colours.BACKGROUND,
  },
  selected: { backgroundColor: Colours.INTERACTIVE },
  label: { color: Colours.INTERACTIVE },
  selectedLabel: { color: Colours.BACKGROUND },
})

export function RoundedOptionButton(props: RoundedOptionButtonProps) {
  // With the value 'option', a press on the unselected pill calls `onPress('option')` and one on
  // the selected pill calls `onPress()`. An option without a value reports undefined both times,
  // so the parent needs values to tell the two apart.
  const { optionValue, optionSelected = false, onPress, roundedOptionButtonTestId: id } = props
  const styles = useStyles(sheet)
  return (
    <Pressable
      testID={id}
      accessibilityRole="button"
      accessibilityLabel={props.accessibilityLabel}
      {...hint(props.accessibilityHint)}
      {...chosen(optionSelected)}
      onPress={() => (optionSelected ? onPress?.() : onPress?.(optionValue))}
      style={[styles.pill, optionSelected && styles.selected]}
    >
      <Text
        fontStyle={FontStyle.SMALL}
        textTestId={`${id}-label`}
        style={optionSelected ? styles.selectedLabel : styles.label}
      >
        {props.optionLabel}
      </Text>
    </Pressable>
  )
}
