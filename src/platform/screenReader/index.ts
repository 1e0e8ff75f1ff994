import { AccessibilityInfo } from 'react-native'

/** Tells whether a screen reader is on, now and whenever that changes. Returns how to stop. */
export function followScreenReader(listener: (isOn: boolean) => void): () => void {
  void AccessibilityInfo.isScreenReaderEnabled().then(listener)
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener)
  return () => subscription.remove()
}
