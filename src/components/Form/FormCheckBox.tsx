/*
 * Adapts the general tick box to a form by renaming `value` to `checked` and adding the form's
 * spacing and error border. The remaining props pass straight through.
 */
import { StyleSheet } from 'react-native'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { CheckBoxContainer, type CheckBoxContainerProps } from '../CheckBox/CheckBoxContainer'

export type FormCheckBoxProps = Pick<
  CheckBoxContainerProps,
  'onChange' | 'label' | 'disabled' | 'accessibilityLabel' | 'accessibilityHint' | 'words' | 'style'
> & {
  value?: boolean
  /**
   * Only colours the border; no message is drawn here.
   */
  error?: boolean
  formCheckBoxContainerTestId?: string
}

/**
 * The caller's style comes after `row` and can override it, as `LinkedCheckBox` does to remove the
 * right margin.
 */
const styles = StyleSheet.create({
  // The box stays beside the first line of a long label.
  row: { alignItems: 'flex-start', marginRight: Spacing.M },
  box: { marginTop: Spacing.XXS },
  error: { borderColor: Colours.ERROR },
})

/** A tick box of a form. */
export const FormCheckBox = ({
  value,
  error,
  style,
  formCheckBoxContainerTestId,
  ...rest
}: FormCheckBoxProps) => (
  <CheckBoxContainer
    {...rest}
    checked={value}
    checkBoxContainerTestId={formCheckBoxContainerTestId}
    checkboxContainerStyle={[styles.box, error && styles.error]}
    style={[styles.row, style]}
  />
)
