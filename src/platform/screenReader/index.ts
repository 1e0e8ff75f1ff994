import { useEffect, useRef } from 'react'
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

type Announced = string | false | null | undefined

/** Speaks each new text of an element with the role "alert", which only browsers read by themselves. */
export function useAlertAnnouncement(text: Announced): void {
  useEffect(() => {
    if (text) say(text)
  }, [text])
}

/**
 * Speaks each new text of a live region on iOS, which has none. A text that is there from the start counts as new unless
 * `isNewAtFirst` is false.
 */
export function useAnnouncement(text: Announced, isNewAtFirst = true): void {
  const isNew = useRef(isNewAtFirst)
  useEffect(() => {
    if (text && isNew.current && Platform.OS === 'ios') say(text)
    isNew.current = true
  }, [text])
}

/** Phones read every app in their own language. */
export const speakIn = (_locale: string): void => undefined
