import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { bareColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'

type SheetContainerProps = PropsWithChildren<{
  /** Adds a shadow that separates it from the content scrolling behind it. */
  boxShadow?: boolean
  style?: StyleProp<ViewStyle>
}>

const sheet = createStyles({
  container: {
    marginTop: 'auto',
    flexShrink: 0,
    paddingVertical: Spacing.M,
    paddingHorizontal: SPACING_OUTSIDE,
    backgroundColor: Colours.BACKGROUND,
  },
  shadow: {
    shadowColor: { light: Colours.DARK, dark: Colours.MEDIUM_GREY },
    shadowOffset: { width: 0, height: -15 },
    shadowOpacity: 0.05,
    shadowRadius: 10,
    elevation: 10,
  },
})

/** The actions at the bottom of a screen or sheet. In a wide window they keep to the column of the forms. */
export function SheetContainer({ boxShadow, style, children }: SheetContainerProps) {
  const styles = useStyles(sheet)
  return (
    <View testID="sheet-container-container" style={[styles.container, boxShadow && styles.shadow, style]}>
      <View style={bareColumn}>{children}</View>
    </View>
  )
}
