import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Spacing } from '@/theme/sizes'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'
import { CheckBox } from './CheckBox'

export type CheckBoxContainerProps = {
  checked?: boolean
  onChange?: (checked: boolean) => void
  label?: ReactNode
  disabled?: boolean
  /** The style of the box. */
  checkboxContainerStyle?: StyleProp<ViewStyle>
  /** The style of the row. */
  style?: StyleProp<ViewStyle>
  accessibilityLabel?: string
  accessibilityHint?: string
  /** The words beside the box, where they are not its `label`. */
  words?: string
  checkBoxContainerTestId?: string
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { marginLeft: 0, marginRight: Spacing.S },
})
const touchArea = { top: 12, bottom: 12 }

/** A tick box with its label. The row is what is pressed, so that a press on the box counts once. */
export function CheckBoxContainer(props: CheckBoxContainerProps) {
  const { checked = false, label, disabled = false, checkBoxContainerTestId: id } = props
  return (
    <Touchable
      activeOpacity={1}
      touchableTestId={id}
      accessibilityRole="checkbox"
      aria-checked={checked}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      words={typeof label === 'string' ? label : props.words}
      disabled={disabled}
      hitSlop={touchArea}
      onPress={() => props.onChange?.(!checked)}
      style={[styles.row, props.style]}
    >
      <CheckBox
        size={17}
        checked={checked}
        disabled={disabled}
        checkboxTestId={`${id}-checkbox`}
        containerStyle={[styles.box, props.checkboxContainerStyle]}
      />
      {typeof label === 'string' ? <Text textTestId={`${id}-label`}>{label}</Text> : label}
    </Touchable>
  )
}
