/*
 * Describes the success animation as a Lottie document, built from small helpers for fixed values,
 * strokes and trims. It runs 45 frames at 30 a second, so 1.5 seconds. The ring is drawn in frames
 * 0 to 20 and the tick in 18 to 32, and the finished picture then stands for the last 13 frames.
 */
import type { AnimationDocument } from '@/platform/animationPlayer/types'

const still = (value: number | number[]) => ({ a: 0, k: value })
const stroke = (colour: number[], width: number) => ({
  ty: 'st',
  c: still(colour),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
})
const place = { p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) }

/** Draws what stands before it, from start to end between the two frames. */
const drawn = (from: number, to: number) => ({
  ty: 'tm',
  s: still(0),
  e: {
    a: 1,
    k: [
      { t: from, s: [0], o: { x: [0.33], y: [0] }, i: { x: [0.33], y: [1] } },
      { t: to, s: [100] },
    ],
  },
  o: still(0),
  m: 1,
})

const GREEN = [0.5765, 0.7882, 0.0549, 1]
const WHITE = [1, 1, 1, 1]

const ring = { ty: 'el', p: still([0, 0]), s: still([80, 80]) }
/**
 * All tangents are zero, so the three points are joined by straight lines. The path must stay
 * open, or a third side would turn the tick into a triangle.
 */
const tick = {
  ty: 'sh',
  ks: still({
    c: false,
    v: [
      [-18, 1],
      [-5, 14],
      [19, -12],
    ],
    i: [
      [0, 0],
      [0, 0],
      [0, 0],
    ],
    o: [
      [0, 0],
      [0, 0],
      [0, 0],
    ],
  } as never),
}

/**
 * Shapes are drawn around the origin, and the layer moves them to 50, 50, the middle of the 100 by
 * 100 canvas. Within the group the order counts: the path, its trim, its stroke, and the transform
 * last.
 */
const layer = (ind: number, shapes: object[]) => ({
  ty: 4,
  ind,
  ip: 0,
  op: 45,
  st: 0,
  ks: { ...place, p: still([50, 50]) },
  shapes: [{ ty: 'gr', it: [...shapes, { ty: 'tr', ...place }] }],
})

/** A ring closes, then a tick is drawn in it. */
export const successAnimation: AnimationDocument = {
  v: '5.5.7',
  fr: 30,
  ip: 0,
  op: 45,
  w: 100,
  h: 100,
  assets: [],
  layers: [
    layer(1, [tick, drawn(18, 32), stroke(WHITE, 7)]),
    layer(2, [ring, drawn(0, 20), stroke(GREEN, 6)]),
  ],
}
