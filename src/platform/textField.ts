import { Platform, type ScrollViewProps, type TextInputProps } from 'react-native'

const isBrowser = Platform.OS === 'web'

/** Phones' browsers zoom the page into a field whose text is smaller. */
export const MIN_INPUT_FONT_SIZE = isBrowser ? 16 : 0
/** Browsers show a ring around the focused field. On phones the cursor is enough. */
export const FOCUS_RING_WIDTH = isBrowser ? 2 : 0
/** In browsers the role "search" means a region of the page, not a field. */
export const searchRole: Pick<TextInputProps, 'accessibilityRole' | 'role'> = isBrowser
  ? { role: 'searchbox' }
  : { accessibilityRole: 'search' }
/**
 * Use this for a list of suggestions below a text field. React Native Web treats any scrolling as a drag, even when the
 * list merely gets shorter, so the field would lose the keyboard during typing.
 */
export const DISMISS_ON_DRAG: ScrollViewProps['keyboardDismissMode'] = isBrowser ? 'none' : 'on-drag'
