import { normalizeSize } from './normalizeSize'

/**
 * Returns how many product columns fit a window of this width, given the number on a phone. Wide windows get more
 * columns, as their tiles would otherwise be huge.
 */
export const columnsAcross = (width: number, onPhone: number): number =>
  onPhone + Math.max(Math.floor(width / normalizeSize(260)) - 1, 0)
