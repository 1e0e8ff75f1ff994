import { createSvg } from './createSvg'

/** The path of a star, starting at its top point, in a square of 24. */
export const starOutline =
  'l2.88 6.44l7.01 .75l-5.23 4.72l1.45 6.9l-6.11-3.51l-6.11 3.51l1.45-6.9l-5.23-4.72l7.01-.75Z'

export const StarIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M12 2.5${starOutline}"/>
  </svg>
`)
