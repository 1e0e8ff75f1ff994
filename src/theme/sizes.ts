import { normalizeSize } from './normalizeSize'

export const BASE = 16
export const BORDER_WIDTH = normalizeSize(1.5)

export const Spacing = {
  XXS: normalizeSize(2),
  XS: normalizeSize(4),
  S: normalizeSize(8),
  M: normalizeSize(16),
  ML: normalizeSize(24),
  L: normalizeSize(32),
  XL: normalizeSize(64),
  XXL: normalizeSize(128),
} as const

/** Horizontal margin of a screen's content. */
export const SPACING_OUTSIDE = 10
export const SPACING_GUTTER = Spacing.M

export const BorderRadius = { SMALL: 5, MEDIUM: 10, LARGE: 15 } as const

export const LOGO_SIZE = 36
export const LOGO_LONG_SIZE = 24
export const KEYBOARD_EXTRA_HEIGHT = Spacing.L
export const ROW_ACCESSORY_SIZE_S = 16
export const ROW_ACCESSORY_SIZE_M = 24
export const ROW_ACCESSORY_SIZE_L = 32
export const INPUT_HEIGHT = 40

/** Width of one of so many columns across a page; 1.5 lets the next one peek in. */
export const columnWidth = (columns: number, pageWidth: number): number =>
  columns > 0 ? (pageWidth - (2 * SPACING_OUTSIDE + SPACING_GUTTER) * (columns - 1)) / columns : 0
