/*
 * Draws the band that heads a section of the alphabet list. The background comes from the sheet
 * and the text's `display` from `useIsDark`, so a change to the band's colours has to keep the
 * text readable in both modes.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useIsDark, useStyles } from '@/theme/darkMode'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'
import { wholeLines } from '../Text/wholeLines'

type AlphabetListSectionHeaderProps = { text: string; testId: string; style?: StyleProp<ViewStyle> }

const sheet = createStyles({
  band: {
    justifyContent: 'center',
    paddingHorizontal: SPACING_OUTSIDE,
    backgroundColor: { light: Colours.MEDIUM_GREY, dark: Colours.EXTRA_LIGHT_GREY },
  },
})

export function AlphabetListSectionHeader({ text, testId, style }: AlphabetListSectionHeaderProps) {
  const styles = useStyles(sheet)
  // The caller's `style` comes last and wins over the band's own. `AlphabetList` passes its fixed
  // header height this way.
  return (
    <View testID={testId} style={[styles.band, style]}>
      <Text
        textTestId={`${testId}-text`}
        fontStyle={FontStyle.HEADING_FOUR}
        // The band is light where the page is dark.
        display={useIsDark() ? 'dark' : 'light'}
        accessibilityRole="header"
        style={wholeLines}
      >
        {text}
      </Text>
    </View>
  )
}
