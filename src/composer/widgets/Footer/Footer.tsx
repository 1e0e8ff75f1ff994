import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'

const sheet = createStyles({
  bar: {
    marginTop: 'auto',
    flexShrink: 0,
    paddingTop: Spacing.M,
    paddingBottom: Spacing.L,
    paddingHorizontal: SPACING_OUTSIDE,
    backgroundColor: Colours.BACKGROUND_CARD,
    // The offset equals the negative spread, so that the shadow shows only above the bar.
    boxShadow: { light: `0px -10px 20px -10px ${Colours.DARK}20`, dark: 'none' },
  },
})

/** A bar at the bottom of the page. */
export function Footer({ children }: PropsWithChildren) {
  const styles = useStyles(sheet)
  return <View style={styles.bar}>{children}</View>
}
