import { AccessibilityInfo, Platform } from 'react-native'

/** Tells whether a screen reader is on, now and whenever that changes. Returns how to stop. */
export function followScreenReader(listener: (isOn: boolean) => void): () => void {
  void AccessibilityInfo.isScreenReaderEnabled().then(listener)
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener)
  return () => subscription.remove()
}

/** For what no live region tells. Several texts are read one after the other. */
export const say = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })

/** For what a live region tells elsewhere: iOS has none. */
export function announce(text: string): void {
  if (Platform.OS === 'ios') say(text)
}

/** Phones read every app in their own language. */
export const speakIn = (_locale: string): void => undefined
