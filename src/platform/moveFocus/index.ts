import { AccessibilityInfo, type View } from 'react-native'

/**
 * Moves the screen reader's focus, and in the browser the keyboard's too, to a view that has replaced the focused one.
 */
export const moveFocus = (view: View): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
