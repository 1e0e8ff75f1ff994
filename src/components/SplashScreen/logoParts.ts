import { createSvg } from '../icons/createSvg'

/**
 * The logo's leaf, 100 high, with its rib at x = 0. Use only lines and curves: the animation is built from this too.
 */
export const leafOutline = [
  'M0 0C8.65 4.95 15.86 12.05 20.94 20.62L0 43.66L-20.94 20.62C-15.86 12.05 -8.65 4.95 0 0',
  'M2.25 47.87L23.2 24.82C24.44 27.36 25.49 29.99 26.34 32.69L2.25 59.18',
  'M2.25 65.87L27.71 37.87C28.41 41.14 28.83 44.46 28.96 47.8L2.25 77.18',
  'M2.25 83.87L28.81 54.65C27.35 72.67 17.52 88.96 2.25 98.64',
  'M-2.25 47.87L-23.2 24.82C-24.44 27.36 -25.49 29.99 -26.34 32.69L-2.25 59.18',
  'M-2.25 65.87L-27.71 37.87C-28.41 41.14 -28.83 44.46 -28.96 47.8L-2.25 77.18',
  'M-2.25 83.87L-28.81 54.65C-27.35 72.67 -17.52 88.96 -2.25 98.64',
]

export const LetterF = createSvg(
  '<svg viewBox="0 0 70 92"><path d="M0 0h56v15H17v24h33v15H17v38H0z"/></svg>',
  { filled: true, strokeWidth: 0 },
)
export const LetterH = createSvg(
  '<svg viewBox="0 0 66 92"><path d="M4 0h17v38h28V0h17v92H49V53H21v39H4z"/></svg>',
  { filled: true, strokeWidth: 0 },
)
/** The static leaf. It has the same proportions and position as the animated one. */
export const Leaf = createSvg(
  `<svg viewBox="-36.33 -20 86.67 140"><path d="${leafOutline.join('z')}z"/></svg>`,
  { filled: true, strokeWidth: 0 },
)
