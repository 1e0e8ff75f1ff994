import { AccessibilityInfo, type View } from 'react-native'

/** Takes screen readers, and in the browser keys too, to the beginning of what has replaced the part they were in. */
export const moveFocus = (view: View): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
