import type { AnimationDocument } from '@/platform/animationPlayer/types'

/** From the left: where a dot rests, and the frames in which it leaves, reaches the top and lands. */
const dots = [
  { x: 21, frames: [1.25, 7.083, 13.333] },
  { x: 119, frames: [4.583, 10.417, 17.917] },
  { x: 213, frames: [7.5, 13.333, 22.083] },
  { x: 304, frames: [12.083, 17.917, 25] },
]
const REST = 108
const TOP = REST - 77

const still = (value: number | number[]) => ({ a: 0, k: value })
const placed = (position: object) => ({
  p: position,
  a: still([0, 0]),
  s: still([100, 100]),
  r: still(0),
  o: still(100),
})

const disc = [
  { ty: 'el', p: still([0, 0]), s: still([38, 38]) },
  // #93c90e
  { ty: 'fl', c: still([0.5765, 0.7882, 0.0549, 1]), o: still(100), r: 1 },
  { ty: 'tr', ...placed(still([0, 0])) },
]

/** Slows into the top and into the landing. */
const ease = { o: { x: 0.167, y: 0.167 }, i: { x: 0.667, y: 1 } }

/** Four dots that jump one after the other, then rest as long again. */
export const loaderAnimation: AnimationDocument = {
  v: '5.5.7',
  fr: 25,
  ip: 0,
  op: 52,
  w: 329,
  h: 217,
  assets: [],
  layers: dots.map(({ x, frames }, index) => ({
    ty: 4,
    ind: index + 1,
    ip: 0,
    op: 52,
    st: 0,
    ks: placed({
      a: 1,
      k: frames.map((t, step) => ({ t, s: [x, step === 1 ? TOP : REST], ...ease })),
    }),
    shapes: [{ ty: 'gr', it: disc }],
  })),
}
