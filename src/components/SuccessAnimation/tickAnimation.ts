import {
  animation,
  ellipse,
  fill,
  layer,
  moving,
  outline,
  still,
  stroke,
  trim,
} from '@/platform/animationPlayer/parts'
import { Colours } from '@/theme/colours'

const SIDE = 200
const LENGTH = 48

/** Quick at first, so that it lands softly. */
const landing = [0.2, 0.4, 0.4, 1] as const

const centred = { p: still([SIDE / 2, SIDE / 2]) }

const tick = layer(
  [
    outline('M-23 1L-7 17L24 -15'),
    trim(still(0), moving(landing, [13, 0], [25, 100])),
    stroke(Colours.WHITE, 11),
  ],
  // A stroke of no length would still show as a dot.
  { ...centred, o: moving(landing, [12, 0], [13, 100]) },
)

const disc = layer([ellipse(108), fill(Colours.DARK_GREEN)], {
  ...centred,
  s: moving(landing, [0, 0, 0], [10, 110, 110], [17, 100, 100]),
})

/** A ring that expands and disappears. */
const wave = layer([ellipse(108), stroke(Colours.LIGHT_GREEN, 5)], {
  ...centred,
  s: moving(landing, [9, 100, 100], [30, 172, 172]),
  o: moving(landing, [8, 0], [9, 100], [30, 0]),
})

const LEAVES = 10

/** One leaf of the wreath that springs out from behind the disc. */
function leaf(_: unknown, index: number) {
  const turn = (index * 360) / LEAVES
  const angle = (turn * Math.PI) / 180
  const at = (radius: number) => [SIDE / 2 + Math.sin(angle) * radius, SIDE / 2 - Math.cos(angle) * radius]
  const start = 13 + (index % 2) * 3
  return layer(
    [
      outline('M0 -14C10 -4 10 9 0 14C-10 9 -10 -4 0 -14'),
      fill(index % 2 ? Colours.DARK_GREEN : Colours.LIGHT_GREEN),
    ],
    {
      r: still(turn),
      p: moving(landing, [start, ...at(40)], [start + 12, ...at(86)], [start + 19, ...at(80)]),
      s: moving(landing, [start, 0, 0], [start + 12, 100, 100]),
    },
  )
}

/** A disc springs up, a tick is drawn on it, and leaves open around it: that is how it stays. */
export const tickAnimation = animation({ width: SIDE, height: SIDE, frameRate: 30, length: LENGTH }, [
  tick,
  disc,
  wave,
  ...Array.from({ length: LEAVES }, leaf),
])

/** The progress value of the animation's last frame. */
export const AT_REST = (LENGTH - 1) / LENGTH
