import {
  animation,
  fill,
  layer,
  moving,
  outline,
  still,
  stroke,
  trim,
} from '@/platform/animationPlayer/parts'
import { Colours } from '@/theme/colours'
import { leafOutline } from './logoParts'

const steady = [0.33, 0.33, 0.67, 0.67] as const
const slowing = [0.2, 0.5, 0.6, 1] as const

const END = 420.42
/** The frame at which the leaf is almost complete. */
const TURN = 364

const leaf = [...leafOutline.map(outline), fill(Colours.LIGHT_GREEN)]
/** A stroke from below the stem towards the tip. Its round cap runs ahead by half the stroke's width. */
const stalk = (start: object, end: object) => [
  outline('M0 135L0 30'),
  trim(start, end),
  stroke(Colours.LIGHT_GREEN, 70),
]
const growth = {
  a: 1,
  k: [...moving(steady, [0, 0]).k, ...moving(slowing, [169, 64]).k, ...moving(steady, [420, 100]).k],
}

const placed = (shapes: object[], opacity: object) =>
  layer(shapes, { p: still([461, 146]), s: still([731.4, 731.4]), o: opacity })

/** A matted layer is visible only where the matte layer before it is painted. */
const matte = { td: 1 }
const matted = { tt: 1 }

/** The leaf grows out of its stem, and is wiped out the same way. */
export const emblemAnimation = animation({ width: 1024, height: 1024, frameRate: 100, length: END }, [
  { ...placed(stalk(still(0), growth), still(100)), op: TURN, ...matte },
  { ...placed(leaf, moving(steady, [7, 1], [13, 100])), op: TURN, ...matted },
  {
    ...placed(
      stalk(moving(steady, [TURN, 0], [424, 100]), still(100)),
      moving(steady, [TURN, 100], [424, 0]),
    ),
    ip: TURN,
    ...matte,
  },
  { ...placed(leaf, still(100)), ip: TURN, ...matted },
])
