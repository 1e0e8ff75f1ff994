/*
 * Draws a square tick box that keeps no state of its own. The styles and the tick are worked out
 * from the props first, and then `onChange` decides whether they go into a plain view or a
 * pressable one. A press only reports the wanted value, so the box changes once its parent passes
 * a new `checked`.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { BorderRadius, BORDER_WIDTH, Spacing } from '@/theme/sizes'
import { CheckIcon } from '../icons/CheckIcon'
import { Touchable } from '../Touchable/Touchable'

export type CheckBoxProps = {
  checked?: boolean
  /** Without this handler the box only shows a state, and its parent handles the press. */
  onChange?: (checked: boolean) => void
  size: number
  /** The colour of the tick. */
  color?: string
  disabled?: boolean
  containerStyle?: StyleProp<ViewStyle>
  checkboxTestId?: string
}

const sheet = createStyles({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: Spacing.S,
    borderWidth: BORDER_WIDTH,
    borderRadius: BorderRadius.SMALL,
    borderColor: Colours.LIGHT_GREY,
    backgroundColor: Colours.BACKGROUND,
  },
  checked: { borderColor: Colours.INTERACTIVE, backgroundColor: Colours.INTERACTIVE },
  disabled: { backgroundColor: Colours.LIGHT_GREY },
})

export function CheckBox(props: CheckBoxProps) {
  const { checked = false, onChange, size, disabled = false, checkboxTestId: id } = props
  const styles = useStyles(sheet)
  const side = normalizeSize(size)
  // Later entries win, so the order matters: the disabled background covers both the checked one
  // and one from `containerStyle`, while the checked border colour stays.
  const style = [
    styles.box,
    { width: side, height: side },
    checked && styles.checked,
    props.containerStyle,
    disabled && styles.disabled,
  ]
  // A disabled box shows no tick, even if it is checked. The tick is smaller than the box: a
  // `size` of 18 gives 15.
  const tick = checked && !disabled && (
    <CheckIcon
      svgTestID={`${id}-icon`}
      color={props.color ?? Colours.WHITE}
      strokeWidth={4}
      size={size / 1.2}
    />
  )
  if (!onChange)
    return (
      <View testID={id} style={style}>
        {tick}
      </View>
    )
  // The touch area grows to 44 each way: a side of 20 gets (44 - 20) / 2 = 12 on each edge.
  return (
    <Touchable
      activeOpacity={1}
      touchableTestId={id}
      accessibilityRole="checkbox"
      aria-checked={checked}
      disabled={disabled}
      hitSlop={(44 - side) / 2}
      onPress={() => onChange(!checked)}
      style={style}
    >
      {tick}
    </Touchable>
  )
}
