import { usePageWidth } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { createStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'

/** What the pages on expert advice have in common. */
export const layoutSheet = createStyles({
  page: { backgroundColor: { light: Colours.LIGHT, dark: Colours.BACKGROUND_DARK } },
  /** Behind the offer at the top, from side to side. */
  offer: {
    paddingBottom: Spacing.L,
    backgroundColor: { light: Colours.KELP_75_TINT, dark: Colours.DARK_GREEN_DARK_VARIANT },
  },
  /** No wider than lines can be read. */
  content: { width: '100%', maxWidth: normalizeSize(560), alignSelf: 'center' },
  column: { alignItems: 'center', marginHorizontal: Spacing.L },
  centred: { textAlign: 'center' },
  airy: { lineHeight: LineHeight.LARGE },
})

/** As wide as a phone. Across a tablet a picture would hide all that is said below it. */
export const usePictureWidth = (): number => Math.min(usePageWidth(), 430)

/** Side of a drawing, four of which would fill a phone's width. */
export const useDrawingSize = (): number => usePictureWidth() / 4
