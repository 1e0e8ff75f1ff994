import { AccessibilityInfo, type ViewInstance } from 'react-native'

/**
 * Moves the screen reader's focus, and in the browser the keyboard's too, to a view that has replaced the focused one.
 */
export const moveFocus = (view: ViewInstance): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
