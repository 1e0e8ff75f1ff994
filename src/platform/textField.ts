import { Platform, type TextInputProps } from 'react-native'

const isBrowser = Platform.OS === 'web'

/** Phones' browsers zoom the page into a field whose text is smaller. */
export const MIN_INPUT_FONT_SIZE = isBrowser ? 16 : 0
/** Browsers mark the field that has the keyboard; on phones the cursor does. */
export const FOCUS_RING_WIDTH = isBrowser ? 2 : 0
/** To browsers, "search" is a part of the page and no field. */
export const searchRole: Pick<TextInputProps, 'accessibilityRole' | 'role'> = isBrowser
  ? { role: 'searchbox' }
  : { accessibilityRole: 'search' }
