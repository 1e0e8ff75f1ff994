import { StyleSheet } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'

export const fontSize = normalizeSize(16)

/** The styles shared by rendered HTML and its plain-text fallback. */
export const htmlSheet = createStyles({
  body: { color: { light: Colours.DARK, dark: Colours.LIGHT }, fontSize, lineHeight: LineHeight.BODY },
  paragraph: { marginVertical: Spacing.S },
})

/** Where something narrower than the page stands in it. */
export const placement = StyleSheet.create({
  left: { alignSelf: 'flex-start', maxWidth: '100%' },
  center: { alignSelf: 'center', maxWidth: '100%' },
  right: { alignSelf: 'flex-end', maxWidth: '100%' },
})
