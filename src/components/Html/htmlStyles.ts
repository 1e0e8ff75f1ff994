import { Colours } from '@/theme/colours'
import { createStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'

export const fontSize = normalizeSize(16)

/** What HTML and the plain text in its place have in common. */
export const htmlSheet = createStyles({
  body: { color: { light: Colours.DARK, dark: Colours.LIGHT }, fontSize, lineHeight: LineHeight.BODY },
  paragraph: { marginVertical: Spacing.S },
})
