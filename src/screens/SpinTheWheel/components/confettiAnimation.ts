import { animation, ellipse, fill, layer, moving, still } from '@/platform/animationPlayer/parts'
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
] as const

/** Returns a deterministic pseudo-random number from 0 to 1. Each `seed` gives another sequence. */
const pseudoRandom = (i: number, seed: number) => {
  const wild = Math.abs(Math.sin(i * 12.9898 + seed * 78.233)) * 43758.5453
  return wild - Math.floor(wild)
}

/** Spreads the values evenly over the time of the fall. */
const tumbling = (from: number, to: number, values: number[][]) =>
  moving(
    [0.3, 0.2, 0.7, 0.8],
    ...values.map((value, step) => [from + ((to - from) * step) / (values.length - 1), ...value] as const),
  )

/** A strip of paper that sways and tumbles from above the picture to below it. */
function piece(i: number) {
  const start = pseudoRandom(i, 1) * LENGTH * 0.4
  const end = start + LENGTH * (0.4 + pseudoRandom(i, 2) * 0.2)
  const x = pseudoRandom(i, 0) * WIDTH
  const sway = 20 + pseudoRandom(i, 3) * 40
  const turns = (i % 2 ? 1 : -1) * (180 + pseudoRandom(i, 4) * 540)
  const fall = [0, 1, 2, 3, 4].map((step) => [
    x + (step % 2 ? sway : -sway),
    -20 + ((HEIGHT + 40) * step) / 4,
  ])
  const shape = i % 3 ? { ty: 'rc', p: still([0, 0]), s: still([8, 15]), r: still(2) } : ellipse(11)
  const strip = layer([shape, fill(colours[i % colours.length] ?? Colours.WHITE)], {
    p: tumbling(start, end, fall),
    // Scaling makes the strip look as if it turned edge-on in between.
    s: tumbling(start, end, [
      [100, 100],
      [100, 15],
      [100, 100],
      [100, 15],
      [100, 100],
    ]),
    r: tumbling(start, end, [[0], [turns]]),
  })
  return { ...strip, ip: start, op: end }
}

export const confettiAnimation = animation(
  { width: WIDTH, height: HEIGHT, frameRate: FRAME_RATE, length: LENGTH },
  Array.from({ length: PIECES }, (_, i) => piece(i)),
)
