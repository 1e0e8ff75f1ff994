import { normalizeSize } from './normalizeSize'

/**
 * How many products stand side by side in a window of this width, for so many on a phone. A wide one has room for more:
 * tiles as wide as half a desk would be all picture.
 */
export const columnsAcross = (width: number, onPhone: number): number =>
  onPhone + Math.max(Math.floor(width / normalizeSize(260)) - 1, 0)
