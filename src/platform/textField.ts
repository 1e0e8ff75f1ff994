import { Platform, type ScrollViewProps, type TextInputProps } from 'react-native'

const isBrowser = Platform.OS === 'web'

/** Phones' browsers zoom the page into a field whose text is smaller. */
export const MIN_INPUT_FONT_SIZE = isBrowser ? 16 : 0
/** Browsers mark the field that has the keyboard; on phones the cursor does. */
export const FOCUS_RING_WIDTH = isBrowser ? 2 : 0
/** To browsers, "search" is a part of the page and no field. */
export const searchRole: Pick<TextInputProps, 'accessibilityRole' | 'role'> = isBrowser
  ? { role: 'searchbox' }
  : { accessibilityRole: 'search' }
/**
 * For a list below the field that it is about. To the browser's renderer any scrolling is a drag, also that of a list that
 * has become shorter: the field would lose the keyboard while it is typed in.
 */
export const DISMISS_ON_DRAG: ScrollViewProps['keyboardDismissMode'] = isBrowser ? 'none' : 'on-drag'
