import type { PropsWithChildren, ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets, type EdgeInsets } from 'react-native-safe-area-context'
import { useTopInset } from '@/platform/topInset'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { rowEnd } from '../RowItem/rowEnd'

export type HeaderProps = PropsWithChildren<{
  headerTestId?: string
  left?: ReactNode
  right?: ReactNode
  /** Pads the header for the system bars and cut-outs; with "sides", only for those on the left and right. */
  useInsets?: boolean | 'sides'
  containerStyles?: StyleProp<ViewStyle>
}>

const sheet = createStyles({
  bar: { backgroundColor: Colours.BACKGROUND },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacing.M,
    paddingHorizontal: SPACING_OUTSIDE,
  },
  middle: { flexGrow: 1, flexShrink: 1 },
  // The middle can extend beneath this area when its content has slid away, so presses must pass through.
  end: { ...rowEnd, pointerEvents: 'box-none' },
})

const getInsetStyle = (insets: EdgeInsets, edges: HeaderProps['useInsets']): ViewStyle | undefined =>
  edges
    ? {
        paddingTop: edges === 'sides' ? 0 : insets.top,
        paddingLeft: insets.left,
        paddingRight: insets.right,
      }
    : undefined

/** The bar on top of a screen. */
export function Header({
  headerTestId,
  left,
  right,
  useInsets = true,
  containerStyles,
  children,
}: HeaderProps) {
  const styles = useStyles(sheet)
  const insets = { ...useSafeAreaInsets(), top: useTopInset() }
  return (
    <View testID={headerTestId} style={[getInsetStyle(insets, useInsets), styles.bar, containerStyles]}>
      <View testID="header-content" style={styles.content}>
        <View>{left}</View>
        <View style={styles.middle}>{children}</View>
        <View style={styles.end}>{right}</View>
      </View>
    </View>
  )
}
