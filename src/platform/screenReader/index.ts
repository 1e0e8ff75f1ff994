import { AccessibilityInfo, Platform } from 'react-native'

/** Reports whether a screen reader is on, now and at each change. Returns the function that unsubscribes. */
export function followScreenReader(listener: (isOn: boolean) => void): () => void {
  void AccessibilityInfo.isScreenReaderEnabled().then(listener)
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener)
  return () => subscription.remove()
}

/** Has the screen reader speak a text that is in no live region. Several texts are read one after the other. */
export const say = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })

/** Speaks a text on iOS only, which has no live regions. Use it beside a live region that covers the other systems. */
export function announce(text: string): void {
  if (Platform.OS === 'ios') say(text)
}

/** Phones read every app in their own language. */
export const speakIn = (_locale: string): void => undefined
