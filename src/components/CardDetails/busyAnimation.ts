import { animation, ellipse, layer, moving, still, stroke, trim } from '@/platform/animationPlayer/parts'
import { Colours } from '@/theme/colours'

const SIDE = 48
const LENGTH = 30

/** The name of the layer, which is used to set its colour. */
export const CIRCLE = 'circle-green'

const circle = layer([ellipse(38), trim(still(0), still(75)), stroke(Colours.DARK_GREEN, 5)], {
  p: still([SIDE / 2, SIDE / 2]),
  r: moving([0.4, 0.3, 0.6, 0.7], [0, 0], [LENGTH, 360]),
})

/** Most of a circle, which turns once a second. */
export const busyAnimation = animation({ width: SIDE, height: SIDE, frameRate: 30, length: LENGTH }, [
  { ...circle, nm: CIRCLE },
])
