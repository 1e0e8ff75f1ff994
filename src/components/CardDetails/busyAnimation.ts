import type { AnimationDocument } from '@/platform/animationPlayer/types'

const SIDE = 48
const END = 30

const still = (value: number | number[]) => ({ a: 0, k: value })
const turning = {
  a: 1,
  k: [
    { t: 0, s: [0], o: { x: [0.4], y: [0.3] }, i: { x: [0.6], y: [0.7] } },
    { t: END, s: [360] },
  ],
}
const unmoved = { p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) }

/** By this name the layer gets its colour. */
export const CIRCLE = 'circle-green'

/** Most of a circle, which turns once a second. */
export const busyAnimation: AnimationDocument = {
  v: '5.5.7',
  fr: 30,
  ip: 0,
  op: END,
  w: SIDE,
  h: SIDE,
  assets: [],
  layers: [
    {
      ty: 4,
      ind: 1,
      nm: CIRCLE,
      ip: 0,
      op: END,
      st: 0,
      ks: { ...unmoved, p: still([SIDE / 2, SIDE / 2]), r: turning },
      shapes: [
        {
          ty: 'gr',
          it: [
            { ty: 'el', p: still([0, 0]), s: still([38, 38]) },
            { ty: 'tm', s: still(0), e: still(75), o: still(0), m: 1 },
            { ty: 'st', c: still([0, 0.349, 0.298, 1]), o: still(100), w: still(5), lc: 2, lj: 2 },
            { ty: 'tr', ...unmoved },
          ],
        },
      ],
    },
  ],
}
