import { usePageWidth } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { createStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'

/** The styles that the expert advice pages share. */
export const layoutSheet = createStyles({
  page: { backgroundColor: { light: Colours.LIGHT, dark: Colours.BACKGROUND_DARK } },
  /** The full-width background of the offer at the top. */
  offer: {
    paddingBottom: Spacing.L,
    backgroundColor: { light: Colours.KELP_75_TINT, dark: Colours.DARK_GREEN_DARK_VARIANT },
  },
  /** Limits the width to a readable line length. */
  content: { width: '100%', maxWidth: normalizeSize(560), alignSelf: 'center' },
  column: { alignItems: 'center', marginHorizontal: Spacing.L },
  centred: { textAlign: 'center' },
  airy: { lineHeight: LineHeight.LARGE },
})

/** Limits pictures to a phone's width. Across a whole tablet, a picture would push the text off screen. */
export const usePictureWidth = (): number => Math.min(usePageWidth(), 430)

/** Returns the side length of an illustration: a quarter of a phone's width. */
export const useDrawingSize = (): number => usePictureWidth() / 4
