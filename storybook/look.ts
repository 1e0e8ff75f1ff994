import { Colours, ERROR_TEXT } from '@/theme/colours'
import { createStyles } from '@/theme/darkMode'

/** The tool's own look. Its texts don't grow with the window, so that more of the story is seen. */
export const look = createStyles({
  text: { fontSize: 14, lineHeight: 20 },
  // Mobile browsers zoom into a focused field whose font size is below 16.
  input: { fontSize: 16, lineHeight: 22 },
  small: { fontSize: 12, lineHeight: 16, color: { light: Colours.DARK_GREY, dark: Colours.LIGHT_GREY } },
  accent: { color: Colours.INTERACTIVE },
  line: { borderColor: { light: Colours.LIGHT_GREY, dark: Colours.BORDER_DARK } },
  failure: { fontSize: 12, lineHeight: 16, color: ERROR_TEXT },
})
