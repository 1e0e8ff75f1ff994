import type { PropsWithChildren } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { windowSize } from '@/platform/size'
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

const FULL_WIDTH = Math.min(windowSize().width - 2 * SPACING_OUTSIDE, WIDEST_COLUMN)
const HALF_WIDTH = (FULL_WIDTH - SPACING_GUTTER) / 2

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
  full: { width: FULL_WIDTH, maxWidth: '100%' },
  // A field grows to half the width. Its basis is smaller, so that two still fit beside a browser's scroll bar.
  half: { flexGrow: 1, flexBasis: HALF_WIDTH - SPACING_GUTTER, maxWidth: HALF_WIDTH },
})

/** Fields of a form in two columns. */
export const FormGroup = ({ children, formGroupTestId, style, divide = false }: FormGroupProps) => (
  <View testID={formGroupTestId} style={[styles.group, divide && styles.divided, style]}>
    {children}
  </View>
)

const FormItem = ({ children, fullWidth, style }: FormItemProps) => (
  <View testID="form-item" style={[styles.item, fullWidth ? styles.full : styles.half, style]}>
    {children}
  </View>
)

FormGroup.Item = FormItem
