import { Keyboard } from 'react-native'

/** Closes the keyboard on the screen. Call it when something opens over the page, which the keyboard would cover. */
export const closeKeyboard = (): void => Keyboard.dismiss()

/** Returns where the keyboard begins in the window, which an iPhone's reaches over. */
export const getKeyboardTop = (): number => Keyboard.metrics()?.screenY ?? Infinity

/** Returns the function that unsubscribes. */
export function onKeyboardShown(listener: () => void): () => void {
  const subscription = Keyboard.addListener('keyboardDidShow', listener)
  return () => subscription.remove()
}
