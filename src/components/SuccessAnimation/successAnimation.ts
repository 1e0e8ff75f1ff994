import type { AnimationDocument } from '@/platform/animationPlayer/types'
import { Colours } from '@/theme/colours'

const SIDE = 200
const END = 48

type Step = [frame: number, ...value: number[]]

const still = (value: unknown) => ({ a: 0, k: value })
/** Quick at first, so that it lands softly. */
const moving = (...steps: Step[]) => ({
  a: 1,
  k: steps.map(([t, ...s]) => ({ t, s, o: { x: [0.2], y: [0.4] }, i: { x: [0.4], y: [1] } })),
})

const paint = (colour: string) =>
  still([...[1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16) / 255), 1])
const fill = (colour: string) => ({ ty: 'fl', c: paint(colour), o: still(100), r: 1 })
const stroke = (colour: string, width: number) => ({
  ty: 'st',
  c: paint(colour),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
})

const unmoved = { p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) }
const layer = (shapes: object[], moves: object) => ({
  ty: 4,
  ip: 0,
  op: END,
  st: 0,
  ks: { ...unmoved, p: still([SIDE / 2, SIDE / 2]), ...moves },
  shapes: [{ ty: 'gr', it: [...shapes, { ty: 'tr', ...unmoved }] }],
})

const circle = (radius: number) => ({ ty: 'el', p: still([0, 0]), s: still([2 * radius, 2 * radius]) })
// A new one each time: the browser's engine works out the handles in place.
const corner = () => [0, 0]

const tick = () =>
  layer(
    [
      {
        ty: 'sh',
        ks: still({
          c: false,
          v: [
            [-23, 1],
            [-7, 17],
            [24, -15],
          ],
          i: [corner(), corner(), corner()],
          o: [corner(), corner(), corner()],
        }),
      },
      { ty: 'tm', s: still(0), e: moving([13, 0], [25, 100]), o: still(0), m: 1 },
      stroke(Colours.WHITE, 11),
    ],
    // A stroke of no length would still show as a dot.
    { o: moving([12, 0], [13, 100]) },
  )

const disc = () =>
  layer([circle(54), fill(Colours.DARK_GREEN)], { s: moving([0, 0, 0], [10, 110, 110], [17, 100, 100]) })

/** Runs outwards and is gone. */
const wave = () =>
  layer([circle(54), stroke(Colours.LIGHT_GREEN, 5)], {
    s: moving([9, 100, 100], [30, 172, 172]),
    o: moving([8, 0], [9, 100], [30, 0]),
  })

const LEAVES = 10

/** One of a wreath that springs from behind the disc. */
function leaf(index: number) {
  const turn = (index * 360) / LEAVES
  const angle = (turn * Math.PI) / 180
  const at = (radius: number) => [SIDE / 2 + Math.sin(angle) * radius, SIDE / 2 - Math.cos(angle) * radius]
  const start = 13 + (index % 2) * 3
  return layer(
    [
      {
        ty: 'sh',
        ks: still({
          c: true,
          v: [
            [0, -14],
            [0, 14],
          ],
          i: [
            [-10, 10],
            [10, -5],
          ],
          o: [
            [10, 10],
            [-10, -5],
          ],
        }),
      },
      fill(index % 2 ? Colours.DARK_GREEN : Colours.LIGHT_GREEN),
    ],
    {
      r: still(turn),
      p: moving([start, ...at(40)], [start + 12, ...at(86)], [start + 19, ...at(80)]),
      s: moving([start, 0, 0], [start + 12, 100, 100]),
    },
  )
}

/** A disc springs up, a tick is drawn on it, and leaves open around it: that is how it stays. */
export const successAnimation: AnimationDocument = {
  v: '5.5.7',
  fr: 30,
  ip: 0,
  op: END,
  w: SIDE,
  h: SIDE,
  assets: [],
  layers: [tick(), disc(), wave(), ...Array.from({ length: LEAVES }, (_, index) => leaf(index))].map(
    (each, index) => ({ ind: index + 1, ...each }),
  ),
}

/** Its last frame, as a part of all. */
export const AT_REST = (END - 1) / END
