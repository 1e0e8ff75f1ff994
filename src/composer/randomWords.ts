import { random } from '@/utils/arrays'

const words = ['almond', 'oat', 'lavender', 'willow', 'citrus', 'honey', 'meadow', 'linen']

/** Sample texts for the catalogue, of another length each time. */
export const randomWords = (): string =>
  Array.from({ length: 3 + Math.floor(Math.random() * 3) }, () => random(words)).join(' ')
