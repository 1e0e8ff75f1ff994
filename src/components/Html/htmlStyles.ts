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
