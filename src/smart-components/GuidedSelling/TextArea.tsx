/*
 * Shows a block of HTML with the page's outside spacing, on a background of its own if one is
 * given.
 */
import { View } from 'react-native'
import { Html } from '@/components/Html/Html'
import { Colours } from '@/theme/colours'
import { useIsDark } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'

type TextAreaProps = { html: string; backgroundColor?: string | null }

const block = { paddingVertical: Spacing.S, paddingHorizontal: SPACING_OUTSIDE }

export function TextArea({ html, backgroundColor }: TextAreaProps) {
  const isDark = useIsDark()
  // A given background is not adapted to dark mode, so the text on it stays dark green in both
  // modes.
  const color = isDark && !backgroundColor ? Colours.WHITE : Colours.DARK_GREEN
  return (
    <View style={[block, !!backgroundColor && { backgroundColor }]}>
      <Html html={html} htmlTestId="text-area" fontStyles={{ color, fontWeight: 'normal' }} />
    </View>
  )
}
