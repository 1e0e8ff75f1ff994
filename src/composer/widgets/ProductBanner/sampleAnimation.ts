import type { AnimationDocument } from '@/platform/animationPlayer/types'

const still = (value: unknown) => ({ a: 0, k: value })
const ease = { o: { x: 0.2, y: 0.5 }, i: { x: 0.6, y: 1 } }

/** A petal that opens, each a little later than the one before. */
const petal = (index: number) => ({
  ty: 4,
  ind: index + 1,
  ip: 0,
  op: 90,
  st: 0,
  ks: {
    p: still([150, 150]),
    a: still([0, 0]),
    r: still(index * 60),
    o: still(90),
    s: {
      a: 1,
      k: [
        { t: index * 8, s: [45, 45], ...ease },
        { t: index * 8 + 40, s: [100, 100] },
      ],
    },
  },
  shapes: [
    { ty: 'el', p: still([0, -62]), s: still([62, 104]) },
    { ty: 'fl', c: still([1, 0.86, 0.65]), o: still(100), r: 1 },
  ],
})

/** A flower for the catalogue: it opens and stays open. */
export const sampleAnimation: AnimationDocument = {
  v: '5.7.5',
  fr: 60,
  ip: 0,
  op: 90,
  w: 300,
  h: 300,
  assets: [],
  layers: [0, 1, 2, 3, 4, 5].map(petal),
}
