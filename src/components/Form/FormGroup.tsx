/*
 * Lays out form fields in a wrapping row, two beside each other or one across the full width. The
 * group sets the gutter and the outer padding, and each item works out its own width from the
 * window with the same spacings, so the two must change together.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useWindowSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { formColumn, WIDEST_COLUMN } from '@/theme/pageColumn'
import { Spacing, SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'

type FormGroupProps = PropsWithChildren<{
  formGroupTestId?: string
  style?: StyleProp<ViewStyle>
  /** Draws a line below. */
  divide?: boolean
}>
type FormItemProps = PropsWithChildren<{ fullWidth?: boolean; style?: StyleProp<ViewStyle> }>

const styles = StyleSheet.create({
  group: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: SPACING_GUTTER,
    maxWidth: formColumn.maxWidth,
    paddingHorizontal: SPACING_OUTSIDE,
  },
  divided: { marginBottom: Spacing.M, borderBottomWidth: 1, borderBottomColor: Colours.EXTRA_LIGHT_GREY },
  item: { marginBottom: Spacing.M },
})

/** Fields of a form in two columns. */
export const FormGroup = ({ children, formGroupTestId, style, divide = false }: FormGroupProps) => (
  <View testID={formGroupTestId} style={[styles.group, divide && styles.divided, style]}>
    {children}
  </View>
)

function FormItem({ children, fullWidth, style }: FormItemProps) {
  const full = Math.min(useWindowSize().width - 2 * SPACING_OUTSIDE, WIDEST_COLUMN)
  const half = (full - SPACING_GUTTER) / 2
  // If both spacings were 16, a window of 400 below the cap would give a full width of 368, a half
  // of 176 and a basis of 160. Two fields then need 336 with their gutter, which leaves 32 to
  // spare. The maximum keeps a field that is alone in its row from growing past half.
  const width: ViewStyle = fullWidth
    ? { width: full, maxWidth: '100%' }
    : // A field grows to half the width. Its basis is smaller, so that two still fit beside a browser's scroll bar.
      { flexGrow: 1, flexBasis: half - SPACING_GUTTER, maxWidth: half }
  return (
    <View testID="form-item" style={[styles.item, width, style]}>
      {children}
    </View>
  )
}

// Lets callers write `<FormGroup.Item>` with a single import.
FormGroup.Item = FormItem
