import type { AnimationDocument } from './types'

// The app's own animations are written with these helpers, which cover the part of the Lottie format that they need.

type Step = readonly [frame: number, ...value: number[]]
/** The Bézier handles between two keyframes: x is a fraction of the time, and y a fraction of the change. */
type Ease = readonly [x: number, y: number, nextX: number, nextY: number]

export const still = (value: unknown) => ({ a: 0, k: value })

export const moving = ([x, y, nextX, nextY]: Ease, ...steps: Step[]) => ({
  a: 1,
  k: steps.map(([t, ...s]) => ({ t, s, o: { x, y }, i: { x: nextX, y: nextY } })),
})

/** Converts a colour from "#rrggbb" to the Lottie format. */
export const paint = (colour: string) =>
  still([...[1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16) / 255), 1])

export const fill = (colour: string) => ({ ty: 'fl', c: paint(colour), o: still(100), r: 1 })

/** Makes a stroke with round ends and corners. */
export const stroke = (colour: string, width: number) => ({
  ty: 'st',
  c: paint(colour),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
})

/** Trims the outlines before it to the part between `start` and `end`, given in percent of their length. */
export const trim = (start: object, end: object) => ({ ty: 'tm', s: start, e: end, o: still(0), m: 1 })

export const ellipse = (width: number, height = width) => ({
  ty: 'el',
  p: still([0, 0]),
  s: still([width, height]),
})

/**
 * Converts an SVG path of "M", "L" and "C" commands; a fill closes it. Lottie's handles are relative to their vertices.
 */
export function outline(path: string) {
  const corners: number[][] = []
  const before: number[][] = []
  const after: number[][] = []
  let [lastX, lastY] = [0, 0]
  for (const [step] of path.matchAll(/[MLC][^MLC]+/g)) {
    const numbers = step.slice(1).split(' ').map(Number)
    const [x = 0, y = 0] = numbers.slice(-2)
    const [afterX = lastX, afterY = lastY, beforeX = x, beforeY = y] = numbers.slice(0, -2)
    corners.push([x, y])
    before.push([beforeX - x, beforeY - y])
    after.push([afterX - lastX, afterY - lastY])
    ;[lastX, lastY] = [x, y]
  }
  return { ty: 'sh', ks: still({ c: false, v: corners, i: before, o: [...after.slice(1), [0, 0]] }) }
}

const unmoved = { p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) }

/** `moves` overrides the layer's default position (p), scale (s), rotation (r) and opacity (o). */
export const layer = (shapes: object[], moves: object) => ({
  ty: 4,
  st: 0,
  ks: { ...unmoved, ...moves },
  shapes: [{ ty: 'gr', it: [...shapes, { ty: 'tr', ...unmoved }] }],
})

type Measures = { width: number; height: number; frameRate: number; length: number }

/** The first layer is on top. Each layer lasts from the first frame to the last, unless it sets its own range. */
export const animation = (
  { width, height, frameRate, length }: Measures,
  layers: object[],
): AnimationDocument => ({
  v: '5.7.5',
  fr: frameRate,
  ip: 0,
  op: length,
  w: width,
  h: height,
  assets: [],
  layers: layers.map((each, index) => ({ ind: index + 1, ip: 0, op: length, ...each })),
})
