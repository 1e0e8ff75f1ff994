import { normalizeSize } from './normalizeSize'

type Window = { width: number; fontScale: number }

/**
 * Returns how many product columns fit a window, given the number on a phone. Wide windows get more columns, as their
 * tiles would otherwise be huge. Enlarged text gets fewer, as prices and long words would break.
 */
export const columnsAcross = ({ width, fontScale }: Window, onPhone: number): number =>
  (onPhone + Math.max(Math.floor(width / normalizeSize(260)) - 1, 0)) / Math.min(Math.max(fontScale, 1), 1.3)
