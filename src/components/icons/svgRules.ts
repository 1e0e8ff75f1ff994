/*
 * Decides by tag and attribute name which values may reach the native views. `areReadable` picks
 * the rules of a tag, or the common ones, and tests each value that has a rule; a name without one
 * passes. The sets build on each other by spreading, so a later entry replaces an earlier one of
 * the same name.
 */
import { isReadablePath, NUMBER } from './isReadablePath'

type Rule = (value: string) => boolean
type Rules = Record<string, Rule>

const matches = (pattern: string): Rule => {
  // The group makes both anchors apply to every alternative. Without it, `a|b` would also accept
  // "ax" and "xb".
  const whole = new RegExp(`^(?:${pattern})$`)
  return (value) => whole.test(value)
}
const each = (names: string, rule: Rule): Rules =>
  Object.fromEntries(names.split(' ').map((name) => [name, rule]))

const FONT_LENGTH = ` *(?:${NUMBER}(?:%|px|em|pt|pc|mm|cm|in)?|normal)? *`
/**
 * Takes one length, so "1 2" fails here but passes `lengths`. In "1em" the "e" starts no exponent,
 * as no digits follow it.
 */
const length = matches(`${FONT_LENGTH}|${NUMBER}ex`)
const lengths: Rule = (value) => value.split(/[\s,]+/).every(length)

const common: Rules = {
  ...each('x y x1 y1 x2 y2 cx cy fx fy r rx ry dx dy width height', length),
  ...each('strokeWidth refX refY markerWidth markerHeight startOffset', length),
  ...each('filterUnits primitiveUnits', matches('objectBoundingBox|userSpaceOnUse')),
  d: isReadablePath,
  strokeDasharray: (value) => value === 'none' || lengths(value),
}

/**
 * `font-size="medium"` therefore fails on a `g` but passes on a `path`, which has only the common
 * rules.
 */
const font: Rules = {
  ...common,
  ...each('fontSize letterSpacing wordSpacing kerning', matches(FONT_LENGTH)),
  fontStyle: matches('normal|italic|oblique'),
  fontVariantLigatures: matches('normal|none'),
  fontWeight: matches(`normal|bold|bolder|lighter|${NUMBER}`),
  textAnchor: matches('start|middle|end'),
  textDecoration: matches('none|underline|overline|line-through|blink'),
}

/**
 * Replaces the single `x` of the common rules: a text may place each glyph, as in `x="1 2"`.
 */
const text: Rules = {
  ...font,
  ...each('x y dx dy rotate', lengths),
  alignmentBaseline: matches(
    'baseline|alphabetic|ideographic|middle|central|mathematical|hanging|center|(text-)?(top|bottom|before-edge|after-edge)',
  ),
  baselineShift: matches(`sub|super|baseline|${FONT_LENGTH}`),
  inlineSize: length,
  verticalAlign: matches(`${FONT_LENGTH} \\S+`),
}

/**
 * In a plain object, a tag such as `constructor` would find an inherited function instead of
 * falling back to the common rules.
 */
const byTag = new Map<string, Rules>(
  Object.entries({
    svg: font,
    g: font,
    text,
    tspan: text,
    textPath: {
      ...text,
      method: matches('align|stretch'),
      side: matches('left|right'),
      spacing: matches('auto|exact'),
    },
    marker: { ...common, orient: matches(`auto|${NUMBER}`) },
    feBlend: { ...common, mode: matches('normal|multiply|screen|darken|lighten') },
    feColorMatrix: { ...common, type: matches('matrix|saturate|hueRotate|luminanceToAlpha') },
    feComposite: { ...common, operator: matches('over|in|out|atop|xor|arithmetic') },
    feGaussianBlur: { ...common, edgeMode: matches('duplicate|wrap|none') },
  }),
)

/**
 * Tells whether Android can read an element's attributes or style. Any other value crashes the app, even if it is valid
 * SVG: see the library's `SVGLength`, `FontData`, `TextProperties` and `FilterProperties`.
 */
export const areReadable = (tag: string, values: Record<string, unknown>): boolean =>
  Object.entries(byTag.get(tag) ?? common).every(
    ([name, rule]) => values[name] === undefined || rule(String(values[name])),
  )
