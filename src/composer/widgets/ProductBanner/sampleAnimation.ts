import { animation, ellipse, fill, layer, moving, still } from '@/platform/animationPlayer/parts'
import { Colours } from '@/theme/colours'

/** Builds one petal. Each opens a little later than the previous one. */
const petal = (index: number) =>
  layer([{ ...ellipse(62, 104), p: still([0, -62]) }, fill(Colours.MANGO_75_TINT)], {
    p: still([150, 150]),
    r: still(index * 60),
    o: still(90),
    s: moving([0.2, 0.5, 0.6, 1], [index * 8, 45, 45], [index * 8 + 40, 100, 100]),
  })

/** A flower for the catalogue: it opens and stays open. */
export const sampleAnimation = animation(
  { width: 300, height: 300, frameRate: 60, length: 90 },
  [0, 1, 2, 3, 4, 5].map(petal),
)
