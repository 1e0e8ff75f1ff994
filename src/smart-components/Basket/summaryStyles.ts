import { Colours } from '@/theme/colours'
import { createStyles } from '@/theme/darkMode'
import { BORDER_WIDTH, BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'

/** The styles of the boxes below the field for codes. */
export const summarySheet = createStyles({
  box: {
    marginTop: Spacing.M,
    borderWidth: BORDER_WIDTH,
    borderRadius: BorderRadius.MEDIUM,
    borderColor: Colours.BACKGROUND_ALTERNATIVE,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    paddingVertical: Spacing.S,
    paddingHorizontal: SPACING_OUTSIDE,
  },
  title: { flex: 1 },
  content: { paddingBottom: Spacing.M },
})
