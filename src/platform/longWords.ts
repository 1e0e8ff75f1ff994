import { Platform } from 'react-native'

/**
 * For the style of texts. On phones a word that is too long for its line breaks; a browser would rather keep what
 * holds the text as wide as the word, which pushes a value or a button beside it out of the window. Those that know
 * the language hyphenate words as long as Dutch ones get.
 */
export const breakLongWords: object =
  Platform.OS === 'web' ? { overflowWrap: 'anywhere', hyphens: 'auto', hyphenateLimitChars: '13' } : {}
