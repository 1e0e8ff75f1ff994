/*
 * Defines the text styles: one table gives each style its size, line height, font and scaling
 * limit. When the module loads, the table becomes a style sheet through `createStyles`, with sizes
 * scaled by `normalizeSize` and colour pairs left to be resolved per scheme. The limits stay out
 * of the sheet, and `fontScaleLimit` serves them as a ratio.
 */
import { FontFamily } from '@/platform/fonts'
import { breakLongWords } from '@/platform/longWords'
import { Colours, type ColourPair } from './colours'
import { createStyles } from './darkMode'
import { normalizeSize } from './normalizeSize'

/**
 * These numbers are the keys of both `scale` and `FontStyleSheet`. `HEADING_ONE` is 0, so a plain
 * truthiness check would take it for a missing style.
 */
export const FontStyle = {
  HEADING_ONE: 0,
  HEADING_TWO: 1,
  HEADING_THREE: 2,
  HEADING_FOUR: 3,
  HEADING_FIVE: 4,
  HEADING_SIX: 5,
  CTA: 6,
  EXTRA_LARGE: 7,
  LARGE: 8,
  MEDIUM: 9,
  SMALL: 10,
  EXTRA_SMALL: 11,
  BODY: 12,
  BUTTON: 13,
  LINK: 14,
  LINK_SMALL: 15,
} as const
export type FontStyle = (typeof FontStyle)[keyof typeof FontStyle]

export const FontWeight = {
  REGULAR: '400',
  MEDIUM: '500',
  SEMI_BOLD: '600',
  BOLD: '700',
  EXTRA_BOLD: '800',
} as const

/**
 * Already scaled, unlike `size` in the table below, so these must not go through `normalizeSize`
 * again.
 */
export const LineHeight = {
  LINK: normalizeSize(20),
  BUTTON: normalizeSize(24),
  BODY: normalizeSize(20),
  EXTRA_SMALL: normalizeSize(16),
  SMALL: normalizeSize(18),
  MEDIUM: normalizeSize(20),
  LARGE: normalizeSize(24),
  EXTRA_LARGE: normalizeSize(26),
  CTA: normalizeSize(28),
  HEADING_SIX: normalizeSize(28),
  HEADING_FIVE: normalizeSize(30),
  HEADING_FOUR: normalizeSize(32),
  HEADING_THREE: normalizeSize(36),
  HEADING_TWO: normalizeSize(40),
  HEADING_ONE: normalizeSize(46),
} as const

type Entry = {
  /**
   * Unscaled, like `maxSize`, so their ratio is the same on every window: 26 / 16 = 1.625 for body
   * text, and 36 / 36 = 1 for the first heading, which leaves it no room to grow.
   */
  size: number
  lineHeight: number
  /** The largest size that the system's font scaling may reach. */
  maxSize: number
  /**
   * An entry in the table sets either this or `fontWeight`, not both.
   */
  fontFamily?: string
  fontWeight?: (typeof FontWeight)[keyof typeof FontWeight]
  color?: string | ColourPair
  textAlign?: 'center'
}

const bold = { fontFamily: FontFamily.BOLD }
const medium = { fontFamily: FontFamily.MEDIUM }

const scale: Record<FontStyle, Entry> = {
  [FontStyle.HEADING_ONE]: { size: 36, lineHeight: LineHeight.HEADING_ONE, maxSize: 36, ...bold },
  [FontStyle.HEADING_TWO]: { size: 30, lineHeight: LineHeight.HEADING_TWO, maxSize: 33, ...bold },
  [FontStyle.HEADING_THREE]: { size: 26, lineHeight: LineHeight.HEADING_THREE, maxSize: 31, ...bold },
  [FontStyle.HEADING_FOUR]: { size: 22, lineHeight: LineHeight.HEADING_FOUR, maxSize: 29, ...bold },
  [FontStyle.HEADING_FIVE]: { size: 20, lineHeight: LineHeight.HEADING_FIVE, maxSize: 27, ...bold },
  [FontStyle.HEADING_SIX]: { size: 18, lineHeight: LineHeight.HEADING_SIX, maxSize: 24, ...medium },
  [FontStyle.CTA]: { size: 18, lineHeight: LineHeight.CTA, maxSize: 22, ...bold },
  [FontStyle.EXTRA_LARGE]: { size: 20, lineHeight: LineHeight.EXTRA_LARGE, maxSize: 28, fontWeight: '600' },
  [FontStyle.LARGE]: { size: 18, lineHeight: LineHeight.LARGE, maxSize: 28, fontWeight: '500' },
  [FontStyle.MEDIUM]: { size: 16, lineHeight: LineHeight.MEDIUM, maxSize: 24, fontWeight: '600' },
  [FontStyle.SMALL]: { size: 14, lineHeight: LineHeight.SMALL, maxSize: 22, fontWeight: '400' },
  [FontStyle.EXTRA_SMALL]: { size: 12, lineHeight: LineHeight.EXTRA_SMALL, maxSize: 18, fontWeight: '500' },
  [FontStyle.BODY]: { size: 16, lineHeight: LineHeight.BODY, maxSize: 26, fontWeight: '400' },
  [FontStyle.BUTTON]: {
    size: 18,
    lineHeight: LineHeight.BUTTON,
    maxSize: 28,
    ...bold,
    color: Colours.WHITE,
    textAlign: 'center',
  },
  [FontStyle.LINK]: {
    size: 16,
    lineHeight: LineHeight.LINK,
    maxSize: 26,
    fontWeight: '600',
    color: Colours.INTERACTIVE,
  },
  [FontStyle.LINK_SMALL]: {
    size: 14,
    lineHeight: LineHeight.SMALL,
    maxSize: 18,
    fontWeight: '700',
    color: Colours.INTERACTIVE,
  },
}

/**
 * Takes out `maxSize`, which is no style property, and scales the font size alone. At a factor of
 * 1.2, body text gets 16 × 1.2 = 19.2 beside a line height that is already 24.
 */
const style = ({ size, maxSize, ...rest }: Entry) => ({ fontSize: normalizeSize(size), ...rest })

/**
 * `Object.entries` turns the numeric keys into strings, hence the cast back to `FontStyle`.
 * `light` and `dark` are names of text styles here, present in the sheets of both schemes, and not
 * the schemes themselves.
 */
export const FontStyleSheet = createStyles({
  ...(Object.fromEntries(Object.entries(scale).map(([key, entry]) => [key, style(entry)])) as Record<
    FontStyle,
    ReturnType<typeof style>
  >),
  light: { color: Colours.LIGHT },
  dark: { color: Colours.BODY },
  common: { flexWrap: 'wrap', flexShrink: 1, ...breakLongWords },
})

/** How far the system's font scaling may enlarge a text of this style. */
export const fontScaleLimit = (fontStyle: FontStyle): number =>
  scale[fontStyle].maxSize / scale[fontStyle].size
