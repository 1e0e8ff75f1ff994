import { Keyboard } from 'react-native'

/** Closes the keyboard on the screen. Call it when something opens over the page, which the keyboard would cover. */
export const closeKeyboard = (): void => Keyboard.dismiss()
