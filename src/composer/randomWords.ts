import { random } from '@/utils/arrays'

const words = ['almond', 'oat', 'lavender', 'willow', 'citrus', 'honey', 'meadow', 'linen']

/** Returns a sample text of random length for the catalogue. */
export const randomWords = (): string =>
  Array.from({ length: 3 + Math.floor(Math.random() * 3) }, () => random(words)).join(' ')
