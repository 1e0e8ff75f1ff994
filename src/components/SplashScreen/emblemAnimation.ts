import type { AnimationDocument } from '@/platform/animationPlayer/types'
import { Colours } from '@/theme/colours'
import { leafOutline } from './logoParts'

const still = (value: unknown) => ({ a: 0, k: value })

type Ease = Record<'o' | 'i', { x: number; y: number }>
const steady: Ease = { o: { x: 0.33, y: 0.33 }, i: { x: 0.67, y: 0.67 } }
const slowing: Ease = { o: { x: 0.2, y: 0.5 }, i: { x: 0.6, y: 1 } }
const moving = (...steps: [frame: number, value: number, ease?: Ease][]) => ({
  a: 1,
  k: steps.map(([t, value, ease = steady]) => ({ t, s: [value], ...ease })),
})

const green = [1, 3, 5].map((at) => parseInt(Colours.LIGHT_GREEN.slice(at, at + 2), 16) / 255)

/** From below the stem towards the tip; its round end runs ahead by half of the width. */
const stalk = 'M0 135L0 30'

/** The format counts the handles of a curve from the corners that they belong to. */
function shapeOf(outline: string) {
  const corners: number[][] = []
  const before: number[][] = []
  const after: number[][] = []
  let [lastX, lastY] = [0, 0]
  for (const [step] of outline.matchAll(/[MLC][^MLC]+/g)) {
    const numbers = step.slice(1).split(' ').map(Number)
    const [x = 0, y = 0] = numbers.slice(-2)
    const [afterX = lastX, afterY = lastY, beforeX = x, beforeY = y] = numbers.slice(0, -2)
    corners.push([x, y])
    before.push([beforeX - x, beforeY - y])
    after.push([afterX - lastX, afterY - lastY])
    ;[lastX, lastY] = [x, y]
  }
  return {
    ty: 'sh',
    ks: still({ c: outline !== stalk, v: corners, i: before, o: [...after.slice(1), [0, 0]] }),
  }
}

// Both make all of it anew: the browser's engine works out the handles in place, and would do so twice.
const leaf = () => [...leafOutline.map(shapeOf), { ty: 'fl', c: still(green), o: still(100), r: 1 }]
const stroke = (start: object, end: object) => [
  shapeOf(stalk),
  { ty: 'tm', s: start, e: end, o: still(0), m: 1 },
  { ty: 'st', c: still(green), o: still(100), w: still(70), lc: 2, lj: 2 },
]

const unmoved = { p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) }
const layer = (frames: [from: number, to: number], shapes: object[], opacity: object, role: object) => ({
  ty: 4,
  ip: frames[0],
  op: frames[1],
  st: 0,
  ks: { ...unmoved, p: still([461, 146]), s: still([731.4, 731.4]), o: opacity },
  shapes: [{ ty: 'gr', it: [...shapes, { ty: 'tr', ...unmoved }] }],
  ...role,
})

const END = 420.42
const drawn: [number, number] = [0, 364]
const wiped: [number, number] = [364, END]
/** A layer shows where the one before it has been painted. */
const matte = { td: 1 }
const matted = { tt: 1 }

/** The leaf grows out of its stem, stands all but complete at frame 365, and is wiped out the same way. */
export const emblemAnimation: AnimationDocument = {
  v: '5.7.5',
  fr: 100,
  ip: 0,
  op: END,
  w: 1024,
  h: 1024,
  assets: [],
  layers: [
    layer(drawn, stroke(still(0), moving([0, 0], [169, 64, slowing], [420, 100])), still(100), matte),
    layer(drawn, leaf(), moving([7, 1], [13, 100]), matted),
    layer(wiped, stroke(moving([364, 0], [424, 100]), still(100)), moving([364, 100], [424, 0]), matte),
    layer(wiped, leaf(), still(100), matted),
  ].map((each, index) => ({ ind: index + 1, ...each })),
}
