import type { AnimationDocument } from '@/platform/animationPlayer/types'
import { Colours } from '@/theme/colours'

const PIECES = 90
const FRAME_RATE = 30
const LENGTH = 4 * FRAME_RATE
const WIDTH = 800
const HEIGHT = 800

const colours = [
  Colours.LIGHT_GREEN,
  Colours.POMEGRANATE,
  Colours.MANGO,
  Colours.EMERALD_DARK,
  Colours.BLUSH,
  Colours.POWDER,
].map((colour) => [...[1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16) / 255), 1])

const still = (value: number | number[]) => ({ a: 0, k: value })

/** A number from 0 to 1 that looks like chance, and is the same each time; another row for each `seed`. */
const strewn = (i: number, seed: number) => {
  const wild = Math.abs(Math.sin(i * 12.9898 + seed * 78.233)) * 43758.5453
  return wild - Math.floor(wild)
}

const linear = { o: { x: [0.3], y: [0.2] }, i: { x: [0.7], y: [0.8] } }
const moving = (from: number, to: number, values: number[][]) => ({
  a: 1,
  k: values.map((s, step) => ({ t: from + ((to - from) * step) / (values.length - 1), s, ...linear })),
})

/** A strip of paper that sways and tumbles from above the picture to below it. */
function piece(i: number) {
  const start = strewn(i, 1) * LENGTH * 0.4
  const end = start + LENGTH * (0.4 + strewn(i, 2) * 0.2)
  const x = strewn(i, 0) * WIDTH
  const sway = 20 + strewn(i, 3) * 40
  const turns = (i % 2 ? 1 : -1) * (180 + strewn(i, 4) * 540)
  const fall = [0, 1, 2, 3, 4].map((step) => [
    x + (step % 2 ? sway : -sway),
    -20 + ((HEIGHT + 40) * step) / 4,
  ])
  const size = i % 3 ? [8, 15] : [11, 11]
  return {
    ty: 4,
    ind: i + 1,
    ip: start,
    op: end,
    st: 0,
    ks: {
      p: moving(start, end, fall),
      a: still([0, 0]),
      // Seen from the side in between.
      s: moving(start, end, [
        [100, 100],
        [100, 15],
        [100, 100],
        [100, 15],
        [100, 100],
      ]),
      r: moving(start, end, [[0], [turns]]),
      o: still(100),
    },
    shapes: [
      {
        ty: 'gr',
        it: [
          { ty: i % 3 ? 'rc' : 'el', p: still([0, 0]), s: still(size), r: still(2) },
          { ty: 'fl', c: still(colours[i % colours.length] ?? []), o: still(100), r: 1 },
          { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
        ],
      },
    ],
  }
}

export const confettiAnimation: AnimationDocument = {
  v: '5.5.7',
  fr: FRAME_RATE,
  ip: 0,
  op: LENGTH,
  w: WIDTH,
  h: HEIGHT,
  assets: [],
  layers: Array.from({ length: PIECES }, (_, i) => piece(i)),
}
