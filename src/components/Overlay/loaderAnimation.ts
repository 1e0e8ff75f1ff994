import { animation, ellipse, fill, layer, moving } from '@/platform/animationPlayer/parts'
import { Colours } from '@/theme/colours'

/** From the left: where a dot rests, and the frames in which it leaves, reaches the top and lands. */
const dots = [
  { x: 21, frames: [1.25, 7.083, 13.333] },
  { x: 119, frames: [4.583, 10.417, 17.917] },
  { x: 213, frames: [7.5, 13.333, 22.083] },
  { x: 304, frames: [12.083, 17.917, 25] },
] as const
const REST = 108
const TOP = REST - 77

const disc = [ellipse(38), fill(Colours.LIGHT_GREEN)]

/** Four dots that jump one after the other, then rest as long again. */
export const loaderAnimation = animation(
  { width: 329, height: 217, frameRate: 25, length: 52 },
  dots.map(({ x, frames: [leaves, isUp, lands] }) =>
    // Slows into the top and into the landing.
    layer(disc, {
      p: moving([0.167, 0.167, 0.667, 1], [leaves, x, REST], [isUp, x, TOP], [lands, x, REST]),
    }),
  ),
)
