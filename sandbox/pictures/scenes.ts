/*
 * Composes whole pictures as SVG markup from packs, plant motifs and simple shapes: a single
 * product, its contents, a still life, a meadow, a badge and a brand card. Each scene is drawn in
 * its own units around an origin and then moved and scaled into the picture by `placed`. Strings
 * are joined from back to front, so their order decides what covers what. Variety comes from
 * remainders of the index rather than random numbers. Shadows and plinths refer to gradients by
 * id, so the caller must wrap the result in `picture`, which defines them; `flatPicture` alone
 * does not.
 */
import { backLabel, type Wording } from './labels'
import { fitted, lettering } from './lettering'
import { motifs, type MotifName } from './motifs'
import { pack, packs, type PackName } from './packs'
import {
  around,
  box,
  circle,
  deeper,
  ellipse,
  light,
  lighter,
  lightness,
  mixed,
  path,
  placed,
  stroke,
  svg,
} from './shapes'

/**
 * `pack` picks both the drawing and its measurements, so a caller can swap it, for a parcel say,
 * and keep the wording.
 */
export type Ware = { pack: PackName; wording: Wording }
export type Plant = { motif: MotifName; colour: string }

const times = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('')

/** Draws a pack on a light ground, or three packs for a set. With a `code` it draws the back, with the barcode. */
export function portrait({ pack: name, wording }: Ware, pieces = 1, code?: string) {
  // A pack stands on y 0 and rises into negative y. It is therefore lowered by half its scaled
  // height, so that the tilt turns it around its middle.
  const { width, height } = packs[name]
  // A back view shows one pack even if `pieces` is higher.
  const group = pieces > 1 && !code
  // The tightest limit wins: a 200 by 300 pack could grow 2.4 times by width but only 1.63 times
  // by height, so it gets 1.63. A set counts as 1.5 packs wide, because the outer two reach 0.25 +
  // 0.47 = 0.72 of a width to either side.
  const scale = Math.min(
    (height < width / 2 ? 540 : 480) / (width * (group ? 1.5 : 1)),
    490 / (height * (group ? 1.08 : 1)),
    1.75,
  )
  const drawn = pack(name, wording, code ? backLabel(code) : undefined)
  const beside = (side: number) => placed(drawn, { x: side * width * 0.25, y: -height * 0.06, scale: 0.94 })
  return (
    box(0, 0, 600, 600, '#f7f6f3') +
    path('M0 470H600V600H0Z', '#f1efea') +
    placed(placed(group ? beside(-1) + beside(1) + drawn : drawn, { y: (height / 2) * scale, scale }), {
      x: 300,
      y: 306,
      // A low, wide pack is tilted, so that it fills the square better.
      turn: height < width / 2 ? -24 : 0,
    })
  )
}

/** Spreads items evenly over a disc, like the seeds of a sunflower. */
const spread = (count: number, radius: number, draw: (i: number) => string) =>
  times(count, (i) => {
    // The square root gives every item the same area; without it they would crowd the middle. With
    // 34 items and radius 140, the first lies 17 units out and the last 139.
    const distance = radius * Math.sqrt((i + 0.5) / count)
    // A step of 2.4 radians is close to the golden angle, so items don't line up in spokes.
    return placed(draw(i), { x: Math.cos(i * 2.4) * distance, y: Math.sin(i * 2.4) * distance, turn: i * 71 })
  })

const tablet = (colour: string) =>
  ellipse(2, 4, 21, 13, 'rgba(20,36,31,.14)') +
  ellipse(0, 0, 21, 13, lighter(colour, 0.7)) +
  stroke('M0 -10V10', lighter(colour, 0.4), 1.6)

const capsule = (colour: string) =>
  box(-23, -7, 50, 22, 'rgba(20,36,31,.14)', 11) +
  box(-25, -11, 50, 22, lighter(colour, 0.75), 11) +
  path('M0 -11H14A11 11 0 0 1 14 11H0Z', colour) +
  box(-17, -7, 32, 4, 'rgba(255,255,255,.5)', 2)

/**
 * Each drawing is centred on the origin and has to stay within the dish's inner radius of 170,
 * since nothing clips it. The keys also form the `Content` type.
 */
const contents = {
  tablets: ({ colour }: Plant) => spread(34, 140, () => tablet(colour)),
  capsules: ({ colour }: Plant) => spread(30, 138, () => capsule(colour)),
  powder: ({ colour }: Plant) =>
    circle(0, 0, 152, lighter(colour, 0.5)) +
    ellipse(-16, -14, 104, 96, lighter(colour, 0.62)) +
    ellipse(-30, -30, 56, 48, lighter(colour, 0.76)) +
    spread(120, 146, (i) => circle(0, 0, 1.5 + (i % 3), mixed(colour, '#ffffff', i % 2 ? 0.35 : 0.85))),
  cream: ({ colour }: Plant) =>
    circle(0, 0, 152, lighter(colour, 0.72)) +
    [118, 88, 58, 30]
      .map((radius, i) =>
        placed(
          circle(3, 6, radius, lighter(colour, 0.52)) +
            circle(0, 0, radius, lighter(colour, 0.8 + i * 0.05)) +
            stroke(
              svg`M${-radius * 0.7} ${-radius * 0.35}A${radius * 0.8} ${radius * 0.8} 0 0 1 ${radius * 0.3} ${-radius * 0.72}`,
              '#ffffff',
              7 - i,
            ),
          { x: i * 7 - 8, y: 8 - i * 9 },
        ),
      )
      .join(''),
  liquid: ({ colour }: Plant) =>
    circle(0, 0, 152, lighter(colour, 0.16)) +
    circle(-8, -8, 132, lighter(colour, 0.3)) +
    stroke('M-104 -30A108 108 0 0 1 -20 -106', lighter(colour, 0.75), 11) +
    spread(9, 110, (i) => circle(0, 0, 5 + (i % 4) * 3, lighter(colour, 0.55))),
  pieces: ({ motif, colour }: Plant) =>
    circle(0, 0, 152, '#fffdf8') +
    spread(19, 124, (i) => placed(motifs[motif](colour), { scale: 0.82 - (i % 3) * 0.08 })),
  foam: ({ colour }: Plant) =>
    circle(0, 0, 152, lighter(colour, 0.66)) +
    spread(54, 136, (i) => {
      // Sizes run 12, 22, 32, 17, 27 and repeat. The outermost bubble can thus reach about 135 +
      // 32 = 167, just inside the dish, which leaves little room for a larger size or spread.
      const size = 12 + ((i * 7) % 5) * 5
      return (
        circle(0, 0, size, lighter(colour, 0.5)) +
        circle(0, 0, size - 1.6, lighter(colour, 0.82 + (i % 3) * 0.06)) +
        circle(-size * 0.35, -size * 0.35, size * 0.2, '#ffffff')
      )
    }),
}
export type Content = keyof typeof contents

/** Draws the contents in a dish seen from above, with their plant around it. */
export function flatLay(content: Content, plant: Plant, width = 600, height = 600) {
  // White petals need something to stand out from.
  const colour = lightness(plant.colour) > 225 ? '#cdbb74' : plant.colour
  const ground = lighter(colour, 0.74)
  const scale = Math.min(width, height) / 600
  // Pieces are the plant's motif itself and keep its true colour, while other contents take the
  // colour that was replaced if too light.
  const bits = placed(
    circle(10, 16, 196, 'rgba(20,36,31,.12)') +
      circle(0, 0, 192, '#ffffff') +
      circle(0, 0, 170, mixed(ground, '#ffffff', 0.4)) +
      contents[content]({ ...plant, colour: content === 'pieces' ? plant.colour : colour }),
    { x: width / 2, y: height / 2, scale },
  )
  // The ring's radius is about 304 after scaling, against 300 from the centre to a square's edge,
  // so motifs near the middle of a side are cropped.
  const corners = around(
    7,
    (i) => placed(motifs[plant.motif](plant.colour), { y: -292, scale: 1.25 - (i % 3) * 0.22, turn: i * 50 }),
    12,
  )
  return (
    box(0, 0, width, height, ground) +
    placed(corners, { x: width / 2, y: height / 2, scale: scale * 1.04 }) +
    bits
  )
}

/**
 * The origin is the centre of the foot and the top lies at `-height`, where a pack can stand. The
 * body is painted twice: first its colour, then the translucent shading.
 */
const plinth = (half: number, height: number, colour: string) => {
  const depth = half * 0.13
  const body = svg`M${-half} ${-height}V0A${half} ${depth} 0 0 0 ${half} 0V${-height}Z`
  return (
    ellipse(0, depth * 0.4, half * 1.08, depth * 1.5, light('shadow')) +
    path(body, colour) +
    path(body, light('paper')) +
    ellipse(0, -height, half, depth, lighter(colour, 0.35))
  )
}

/** A background is a colour, or "clear" for a transparent picture. */
export type Ground = `#${string}` | 'clear'

/** These motifs are symbols rather than objects, so they cannot lie in a scene. */
const signs: MotifName[] = ['heart', 'bolt', 'sun', 'waves', 'cells', 'cloud', 'drop', 'drops']

const foliage = ['leaves', 'roundLeaves', 'needles'] as const

/** Draws goods on plinths among the plants that they are made of, in any format, toned to match their surroundings. */
export function stillLife(
  width: number,
  height: number,
  ground: Ground,
  tone: string,
  wares: Ware[],
  plants: Plant[],
) {
  // The scene is 600 units high, unless the picture is so narrow that it would be under 500 units
  // wide. A 300 by 600 picture gets unit 0.6, and so is 500 units wide and 1000 high.
  const unit = Math.min(height, width * 1.2) / 600
  const half = width / unit / 2
  // The space above the floor line, as the lowest 70 units are floor.
  const top = height / unit - 70
  // Small screens show the middle of a wide picture: three whole things with an arch behind them.
  const isWide = width > 2.2 * height
  const room = isWide ? 300 : 250
  // A 600 by 600 picture has room for floor(550 / 235) = 2 goods, and a 1200 by 400 one for
  // floor(1750 / 285) = 6. Even the narrowest shows one.
  const most = Math.max(1, Math.floor((2 * half - 50) / (room - 15)))
  const shown = wares.slice(0, isWide ? Math.min(7, most) : most)
  // In a transparent picture everything stands on a podium, whose front has room for a button.
  const podium = ground === 'clear' ? 130 : 0
  const gap = Math.min(room, (2 * half - 40) / (shown.length + 0.1))
  const position = (i: number) => (i - (shown.length - 1) / 2) * gap
  // Adding the count shifts the pattern: two goods stand at 20 and 84, three at 84, 40 and 46.
  const stand = (i: number) => [46, 118, 20, 84, 40][(i + shown.length) % 5] ?? 0

  // In a transparent picture, leaves must not be cut off at the edge.
  const rim = ground === 'clear' ? 190 : 60
  // The sign of `x` makes leaves lean outwards on both sides.
  const leafy = (x: number, i: number) =>
    placed(motifs[foliage[i % 3] ?? 'leaves'](mixed(tone, i % 2 ? '#7fab8c' : '#5b9075', 0.74)), {
      x,
      y: -150 - (i % 2) * 60 - (rim - 60) / 2 - podium / 2,
      scale: 4 - (i % 3) * 0.5,
      turn: Math.sign(x) * (12 + (i % 3) * 7),
    })
  const arches = isWide ? (half > 1200 ? 3 : 1) : Math.max(1, Math.round(half / 420))
  // Leaves start at both edges and step 300 units across. The offset of one in the index gives the
  // two sides different foliage.
  const behind =
    times(arches, (i) => {
      // An arch is 410 units wide, and its crown ends 60 units below the picture's top edge.
      const x = (i - (arches - 1) / 2) * (isWide ? 900 : 640)
      return path(
        svg`M${x - 205} 0V${-top + 265}A205 205 0 0 1 ${x + 205} ${-top + 265}V0Z`,
        lighter(tone, 0.5),
      )
    }) +
    times(
      Math.ceil(half / 150),
      (i) => leafy(half - rim - i * 300 + (i % 2) * 40, i) + leafy(-half + rim + 10 + i * 300, i + 1),
    )

  const goods = shown.map(({ pack: name, wording }, i) => {
    const size = packs[name]
    const wide = Math.min(0.92, (gap * 0.96) / size.width)
    // Low goods stand higher.
    const raised = stand(i) + Math.max(0, 230 - size.height * wide) * 0.6
    // The height limit depends on `raised`, so that is worked out first, from the width limit
    // alone. A pack of 200 by 150 with a gap of 250 gets 0.92, is 138 high, and is raised by its
    // stand plus 92 * 0.6 = 55.
    const scale = Math.min(wide, (top - 40 - podium - raised) / size.height)
    return (
      placed(plinth(gap * 0.45, raised, lighter(tone, 0.28)), { x: position(i), y: -podium }) +
      placed(pack(name, wording), { x: position(i), y: -podium - raised + 2, scale })
    )
  })
  const tangible = plants.filter(({ motif }) => !signs.includes(motif))
  // There is one plant more than goods, so they lie between the goods and beyond both ends, held
  // 56 units inside the edges. If all motifs are signs, the index is NaN and the leaves step in.
  const fruit = times(shown.length + 1, (i) => {
    // On a podium only the two outer plants remain, which keeps its front free.
    if (podium && i > 0 && i < shown.length) return ''
    const { motif, colour } = tangible[i % tangible.length] ?? { motif: 'leaves', colour: '#6f9f5c' }
    const x = Math.max(-half + 56, Math.min(half - 56, position(i - 0.5)))
    return placed(ellipse(4, 46, 50, 9, light('shadow')) + motifs[motif](colour), {
      x,
      y: -20 + (i % 2) * 14,
      scale: 1.02 - (i % 3) * 0.1,
    })
  })
  const floor = podium
    ? plinth(half - 24, podium, lighter(tone, 0.28))
    : box(-half, 0, 2 * half, 70, deeper(mixed(tone, '#ffffff', 0.1), 0.07))
  return (
    (ground === 'clear' ? '' : box(0, 0, width, height, tone)) +
    placed(behind + floor + goods.join('') + fruit, { x: width / 2, y: height - 70 * unit, scale: unit })
  )
}

const grows: MotifName[] = ['daisy', 'bloom', 'spike', 'rose', 'berries', 'apple', 'strawberry', 'ear']

/** Draws flowers, herbs and fruit on their stems. */
export function meadow(width: number, height: number, ground: Ground, plants: Plant[]) {
  const unit = Math.min(height, width * 1.2) / 600
  const half = width / unit / 2
  const tone = ground === 'clear' ? '#d3e3da' : ground
  // Only motifs that can sit on a stem are kept; if none are left, `stem` falls back to a daisy.
  const growing = plants.filter(({ motif }) => grows.includes(motif))
  // The extra item makes a row reach the right edge: 600 units at step 104 give 7 items, from -300
  // to 324. The two rows use different steps, so flowers and leaves don't coincide.
  const row = (step: number, draw: (x: number, i: number) => string) =>
    times(Math.ceil((2 * half) / step) + 1, (i) => draw(-half + i * step, i))
  const leafy = (x: number, i: number) =>
    placed(motifs[foliage[i % 3] ?? 'leaves'](mixed(tone, i % 2 ? '#7fab8c' : '#5b9075', 0.74)), {
      x,
      y: -110 - ((i * 3) % 4) * 26,
      scale: 3.2 + (i % 3) * 0.5,
      turn: ((i * 5) % 7) * 6 - 18,
    })
  const stem = (x: number, i: number) => {
    const { motif, colour } = growing[i % growing.length] ?? { motif: 'daisy', colour: '#fbf7ee' }
    // Heights run 150, 242, 334, 196, 288 and repeat. Stems start at 60, below the picture's
    // bottom edge at 40, so their ends stay hidden.
    const tall = 150 + ((i * 7) % 5) * 46
    return (
      stroke(svg`M${x} 60Q${x + 14} ${-tall / 2} ${x} ${-tall}`, '#4f8068', 5) +
      placed(motifs[motif](colour), {
        x,
        y: -tall,
        scale: 1.35 - (i % 3) * 0.16,
        turn: ((i * 3) % 5) * 5 - 10,
      })
    )
  }
  return (
    (ground === 'clear' ? '' : box(0, 0, width, height, tone)) +
    placed(circle(half * 0.3, -330, 150, lighter(tone, 0.5)) + row(120, leafy) + row(104, stem), {
      x: width / 2,
      y: height - 40 * unit,
      scale: unit,
    })
  )
}

/** Draws a round badge, crossed out for an ingredient that the product is free from. */
export const mark = ({ motif, colour }: Plant, crossedOut = false) =>
  circle(100, 100, 98, '#e6f3f2') +
  placed(motifs[motif](colour), { x: 100, y: 100, scale: 1.2 }) +
  (crossedOut ? stroke('M40 160L160 40', '#ffffff', 20) + stroke('M40 160L160 40', '#00594c', 9) : '')

/** Draws a brand's name on a 5:4 card. */
export function wordmark({ brand, look: { style, main, accent, paper } }: Wording) {
  const dark = style === 'sport' || style === 'block'
  const caps = style === 'sport' || style === 'frame' || style === 'arch'
  const type = { weight: caps ? 'medium' : 'bold', spacing: caps ? 80 : -10 } as const
  const { size, lines } = fitted(caps ? brand.toUpperCase() : brand, type, {
    width: 400,
    height: 200,
    largest: 84,
    leading: 1.1,
  })
  // Centres the block of lines on y 200; 0.34 of the size lowers the baseline so that the letters
  // themselves look centred. Two lines at size 60 get baselines 187.4 and 253.4, with the accent
  // bar at 287.4. The factor 1.1 must equal the `leading` given to `fitted`.
  const first = 200 - ((lines.length - 1) * size * 1.1) / 2 + size * 0.34
  return (
    box(0, 0, 500, 400, dark ? main : paper) +
    lines
      .map((text, i) =>
        lettering(
          text,
          { ...type, size },
          { x: 250, y: first + i * size * 1.1, anchor: 'middle', fill: dark ? '#ffffff' : main },
        ),
      )
      .join('') +
    box(220, first + (lines.length - 1) * size * 1.1 + 34, 60, 7, accent, 3.5)
  )
}
