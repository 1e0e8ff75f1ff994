/*
 * Builds small pictures of ingredients from a single colour, as SVG markup centred on the origin.
 * Shared helpers draw a leaf, a sprig, a berry and the like, and the entries of `motifs` combine
 * them with shades of the given colour and a few fixed ones. Parts are joined back to front, so
 * whatever comes later covers what came before. A label looks a motif up by name, then moves and
 * scales the result, which is why the drawings keep to a common size.
 */
import { around, circle, deeper, ellipse, lighter, mixed, outline, path, placed, stroke, svg } from './shapes'

/** A motif draws a plant or another ingredient in the given colour, within 100 by 100 units around the origin. */
type Motif = (colour: string) => string

/**
 * For leaves and stems that stay green whatever colour the fruit or flower has.
 */
const green = '#5f8f5a'

/** Draws a pointed leaf with its tip up and one half shaded. */
const leaf = (length: number, width: number, colour: string) =>
  path(
    svg`M0 0C${width} ${-length * 0.2} ${width * 0.8} ${-length * 0.75} 0 ${-length}C${-width * 0.8} ${-length * 0.75} ${-width} ${-length * 0.2} 0 0Z`,
    colour,
  ) +
  path(
    svg`M0 0C${width} ${-length * 0.2} ${width * 0.8} ${-length * 0.75} 0 ${-length}Z`,
    deeper(colour, 0.16),
  )

const times = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('')

/** Draws pairs of leaves on a stem that grows up from the bottom. */
const sprig = (pairs: number, draw: (size: number) => string, colour: string) =>
  stroke('M0 48Q-4 10 0 -24', deeper(colour, 0.3), 2.4) +
  times(pairs, (i) => {
    // Spreads the pairs over 56 units from y = 36 upwards: four pairs stand at 36, 22, 8 and -6.
    const y = 36 - (i * 56) / pairs
    // Leaves shrink towards the top; with four pairs the sizes are 1, 0.89, 0.78 and 0.66.
    const size = 1 - (0.45 * i) / pairs
    // The two leaves of a pair are set 6 units apart in height, so they don't look mirrored. Their
    // angle narrows from 62 by 5 per pair, which makes the upper leaves stand steeper.
    return [-1, 1].map((side) => placed(draw(size), { y: y - side * 3, turn: side * (62 - i * 5) })).join('')
  }) +
  placed(draw(0.75), { y: -20 })

/**
 * A petal has its base at the origin. The centre is drawn after the petals to hide where they
 * meet, and its seven dots come last.
 */
const flower = (petals: number, petal: string, centre: string) =>
  around(petals, () => petal) +
  circle(0, 0, 11, centre) +
  around(7, () => circle(0, -6.5, 1.7, deeper(centre, 0.25)))

/**
 * The highlight and the dark spot are placed in shares of the radius, so berries of different
 * sizes look alike.
 */
const berry = (x: number, y: number, radius: number, colour: string) =>
  circle(x, y, radius, colour) +
  ellipse(x - radius * 0.35, y - radius * 0.4, radius * 0.28, radius * 0.18, lighter(colour, 0.55)) +
  circle(x + radius * 0.25, y + radius * 0.2, radius * 0.2, deeper(colour, 0.35))

/**
 * The tip is at -44 and the round part, with radius 30 around y = 14, ends at 44, so the drop is
 * centred. The second shape repeats the right half to shade it.
 */
const drop = (colour: string, size = 1) =>
  placed(
    path('M0 -44C10 -24 30 -6 30 14A30 30 0 0 1 -30 14C-30 -6 -10 -24 0 -44Z', colour) +
      path('M0 -44C10 -24 30 -6 30 14A30 30 0 0 1 0 44Z', deeper(colour, 0.1)) +
      path('M-18 12A18 18 0 0 0 -4 30', 'none') +
      stroke('M-17 14A17 17 0 0 0 -4 29', lighter(colour, 0.7), 4),
    { scale: size },
  )

/**
 * Stands 60 units high. The three grooves curve outwards from the middle one, which is straight.
 */
const nut = (colour: string) =>
  path('M0 -30C18 -18 20 14 0 30C-20 14 -18 -18 0 -30Z', colour) +
  path('M0 -30C18 -18 20 14 0 30Z', deeper(colour, 0.14)) +
  times(3, (i) => stroke(svg`M${-7 + i * 7} -14Q${-9 + i * 9} 2 ${-5 + i * 5} 16`, deeper(colour, 0.32), 1.3))

/**
 * Peel of radius 44, pith of 39, then nine segments. A segment's outer corners span about 36 of
 * the 40 degrees it has, and the rest shows as the skin between them.
 */
const citrus = (colour: string) =>
  circle(0, 0, 44, colour) +
  circle(0, 0, 39, lighter(colour, 0.85)) +
  around(9, () => path('M0 -4L10 -31Q0 -40 -10 -31Z', lighter(colour, 0.22)))

/**
 * Grains sit in pairs 9 units apart, starting at y = 16 and going up: five pairs reach -20. One
 * more grain closes the top.
 */
const ear = (colour: string, grains: number) =>
  stroke('M0 48Q3 10 0 -30', deeper(colour, 0.2), 2.4) +
  times(grains, (i) =>
    [-1, 1].map((side) => placed(leaf(19, 6, colour), { y: 16 - i * 9, turn: side * 32 })).join(''),
  ) +
  placed(leaf(20, 6, colour), { y: -32 + (5 - grains) * 5 })

/**
 * `inside` colours the cut face at the right end. The four curved lines alternate in height by 4.
 */
const root = (colour: string, inside: string) =>
  path(
    'M-44 8C-44 -8 -24 -12 -16 -8C-16 -24 -10 -38 0 -36C10 -34 8 -18 8 -10C20 -16 42 -18 44 -4C46 10 30 14 20 14C20 28 12 38 2 36C-8 34 -8 22 -10 18C-24 24 -44 22 -44 8Z',
    colour,
  ) +
  ellipse(34, -2, 8, 9, inside) +
  times(4, (i) => stroke(svg`M${-32 + i * 14} ${-4 + (i % 2) * 4}q3 6 0 12`, deeper(colour, 0.28), 1.8))

/**
 * `satisfies` gives the functions their parameter type and keeps the keys, which become
 * `MotifName`.
 */
export const motifs = {
  leaves: (colour) => sprig(4, (size) => leaf(34 * size, 11 * size, colour), colour),
  // The second shape uses the same radii as the ellipse, 11 and 13 times the size, so the shading
  // covers exactly its right half.
  roundLeaves: (colour) =>
    sprig(
      5,
      (size) =>
        ellipse(0, -15 * size, 11 * size, 13 * size, colour) +
        path(svg`M0 0V${-28 * size}A${11 * size} ${13 * size} 0 0 1 0 ${-2 * size}Z`, deeper(colour, 0.14)),
      colour,
    ),
  // Only the length shrinks towards the top; the needles keep a width of 3.
  needles: (colour) => sprig(9, (size) => leaf(26 * size, 3, colour), colour),
  daisy: (colour) => flower(13, leaf(44, 9, colour), '#e6a93a'),
  // The inner petals start at 36 degrees, half of the 72 between outer ones, so they fill the
  // gaps.
  bloom: (colour) =>
    around(5, () => leaf(47, 30, colour)) +
    around(5, () => leaf(30, 17, lighter(colour, 0.3)), 36) +
    circle(0, 0, 7, '#f2cf74'),
  // Three rings of circles get smaller and lighter towards the middle. Their different starting
  // angles keep the petals from lining up.
  rose: (colour) =>
    placed(leaf(38, 15, green), { x: 26, y: 26, turn: 120 }) +
    placed(leaf(38, 15, green), { x: -26, y: 26, turn: -120 }) +
    around(5, () => circle(0, -17, 21, deeper(colour, 0.12)), 20) +
    around(5, () => circle(0, -10, 17, colour)) +
    around(3, () => circle(0, -5, 11, lighter(colour, 0.25)), 40) +
    stroke('M-6 2A7 7 0 1 1 3 6', deeper(colour, 0.3), 2.4),
  // Six rows of three florets narrow towards the top: the first reaches 9 to each side at y = 8,
  // the last 4 at y = -42. The middle floret is a little lighter to look raised.
  spike: (colour) =>
    stroke('M0 48V-20', green, 2.4) +
    placed(leaf(30, 5, green), { y: 44, turn: 28 }) +
    placed(leaf(30, 5, green), { y: 44, turn: -28 }) +
    times(6, (i) =>
      [-1, 0, 1]
        .map((side) =>
          ellipse(
            side * (9 - i),
            8 - i * 10,
            6 - i * 0.5,
            7 - i * 0.5,
            mixed(colour, '#ffffff', side === 0 ? 0.2 : 0),
          ),
        )
        .join(''),
    ),
  // The leaves come first so that the berries cover their stalks, and the lowest berry comes last
  // to stand in front.
  berries: (colour) =>
    placed(leaf(34, 13, green), { x: -2, y: -20, turn: 55 }) +
    placed(leaf(30, 12, green), { x: -2, y: -20, turn: -60 }) +
    berry(-19, 6, 19, deeper(colour, 0.1)) +
    berry(20, 8, 18, colour) +
    berry(0, 27, 19, mixed(colour, '#ffffff', 0.08)),
  // The seeds form three rows of three, at x = -20, 0 and 20 and y = -4, 10 and 24.
  strawberry: (colour) =>
    path('M0 46C-22 36 -36 10 -34 -8C-32 -24 -12 -24 0 -18C12 -24 32 -24 34 -8C36 10 22 36 0 46Z', colour) +
    path('M0 46C22 36 36 10 34 -8C32 -24 12 -24 0 -18Z', deeper(colour, 0.1)) +
    times(9, (i) =>
      ellipse(-20 + (i % 3) * 20 + (i > 5 ? 0 : 0), -4 + Math.floor(i / 3) * 14, 1.6, 2.6, '#f7dc9a'),
    ) +
    around(5, () => placed(leaf(24, 8, green), { turn: 180 }), 0).replace(
      'translate(0 0)',
      'translate(0 -22)',
    ),
  citrus,
  // The shading follows the right edge of the fruit but curves back through it, so the shadow gets
  // a rounded border.
  apple: (colour) =>
    path(
      'M0 -20C14 -34 42 -28 40 2C38 28 20 46 8 44C2 42 -2 42 -8 44C-20 46 -38 28 -40 2C-42 -28 -14 -34 0 -20Z',
      colour,
    ) +
    path('M0 -20C14 -34 42 -28 40 2C38 28 20 46 8 44Q22 12 0 -20Z', deeper(colour, 0.12)) +
    stroke('M0 -20Q0 -34 6 -42', '#7a5a3c', 3.4) +
    placed(leaf(26, 10, green), { x: 2, y: -28, turn: 70 }),
  // Within this object, `nut` still means the helper above and not this entry; the same goes for
  // `ear`, `root` and `drop`.
  nut: (colour) =>
    placed(nut(colour), { x: -16, y: 6, turn: -28, scale: 1.05 }) +
    placed(nut(lighter(colour, 0.1)), { x: 18, y: -2, turn: 34, scale: 1.05 }),
  // Shell, flesh and hollow are nested circles. The hollow sits 3 lower, which makes its upper rim
  // look thicker.
  coconut: (colour) =>
    circle(0, 0, 45, colour) +
    circle(0, 0, 38, '#fffdf6') +
    circle(0, 3, 26, '#e9e2d0') +
    times(5, (i) => stroke(svg`M${-40 + i * 3} ${16 + i * 5}l-3 3`, lighter(colour, 0.3), 1.6)),
  ear: (colour) =>
    placed(ear(colour, 5), { x: -16, turn: -14, scale: 0.95 }) +
    placed(ear(lighter(colour, 0.15), 5), { x: 16, turn: 14, scale: 0.95 }),
  // The triples are x, y and turn. The defaults merely satisfy the type, as each triple is
  // complete.
  bean: (colour) =>
    [
      [-14, -10, -30],
      [18, 4, 24],
      [-8, 28, 70],
    ]
      .map(([x = 0, y = 0, turn]) =>
        placed(
          ellipse(0, 0, 15, 21, colour) +
            path('M0 -21A15 21 0 0 1 0 21Q8 0 0 -21Z', deeper(colour, 0.2)) +
            stroke('M0 -18Q6 0 0 18', deeper(colour, 0.45), 2.2),
          { x, y, turn },
        ),
      )
      .join(''),
  // Turning 2.4 radians per seed, close to the golden angle, while the distance grows with the
  // square root of the index, spreads the seeds evenly without visible rows. The last one lies 42
  // from the middle.
  seeds: (colour) =>
    times(19, (i) =>
      placed(leaf(13, 4.6, mixed(colour, '#ffffff', (i % 4) * 0.1)), {
        x: Math.cos(i * 2.4) * Math.sqrt(i) * 10,
        y: Math.sin(i * 2.4) * Math.sqrt(i) * 10 + 6,
        turn: i * 71,
      }),
    ),
  root: (colour) => root(colour, lighter(colour, 0.4)),
  // The stem starts at y = 4 but the cap, drawn later, reaches down to 14, so no gap shows between
  // them.
  mushroom: (colour) =>
    path('M-10 4Q-6 28 -14 44H14Q6 28 10 4Z', '#efe4d2') +
    path('M2 4Q4 28 2 44H14Q6 28 10 4Z', '#dccdb5') +
    path('M-46 8C-44 -24 -22 -40 0 -40S44 -24 46 8C30 16 -30 16 -46 8Z', colour) +
    path('M0 -40C22 -40 44 -24 46 8Q24 14 0 14Q22 -12 0 -40Z', deeper(colour, 0.12)) +
    circle(-18, -12, 5, lighter(colour, 0.5)) +
    circle(2, -24, 4, lighter(colour, 0.5)) +
    circle(20, -8, 5.5, lighter(colour, 0.4)),
  // Skin and flesh have the same outline, the flesh about 7 units further in; the stone and its
  // highlight lie on top.
  avocado: (colour) =>
    path(
      'M0 -46C16 -46 20 -22 30 -4C44 22 24 46 0 46S-44 22 -30 -4C-20 -22 -16 -46 0 -46Z',
      deeper(colour, 0.35),
    ) +
    path(
      'M0 -39C11 -39 15 -18 24 -1C36 22 18 39 0 39S-36 22 -24 -1C-15 -18 -11 -39 0 -39Z',
      lighter(colour, 0.55),
    ) +
    circle(0, 13, 15, '#8a5a35') +
    circle(-5, 8, 4, '#b5855c'),
  // The given colour goes to the two olives alone; the twig stays green.
  olive: (colour) =>
    sprig(4, (size) => leaf(32 * size, 7 * size, green), green) +
    ellipse(-15, 12, 9, 12, colour) +
    ellipse(16, -2, 8, 11, deeper(colour, 0.1)) +
    ellipse(-17, 9, 2, 4, lighter(colour, 0.5)),
  // Leaves get shorter as they lean out, from 64.4 at 18 degrees to 55.2 at 64, and the outermost
  // pair is darker. The tall upright leaf comes last and hides where the others meet.
  aloe: (colour) =>
    [-64, -40, -18, 18, 40, 64]
      .map((turn) =>
        placed(leaf(68 - Math.abs(turn) * 0.2, 11, Math.abs(turn) > 50 ? deeper(colour, 0.12) : colour), {
          y: 36,
          turn,
        }),
      )
      .join('') + placed(leaf(80, 12, lighter(colour, 0.12)), { y: 38 }),
  // Cells are 40 wide and the lower two stand 42 apart, which leaves a gap of 2. The top cell is
  // lighter, and the inner hexagons darken from one cell to the next.
  honeycomb: (colour) =>
    [
      [0, -24],
      [-21, 12],
      [21, 12],
    ]
      .map(([x = 0, y = 0], i) =>
        placed(
          path('M0 -23L20 -11.500V11.500L0 23L-20 11.500V-11.500Z', i ? colour : lighter(colour, 0.3)) +
            path('M0 -15L13 -7.500V7.500L0 15L-13 7.500V-7.500Z', deeper(colour, i * 0.12)),
          { x, y },
        ),
      )
      .join(''),
  drop: (colour) => drop(colour),
  drops: (colour) =>
    placed(drop(colour, 0.72), { x: -14, y: -8 }) +
    placed(drop(lighter(colour, 0.25), 0.5), { x: 22, y: 20 }),
  // Four facets meet the point 8 -12, off the centre. Those on the left are lighter and the one on
  // the right is deeper, as if lit from the left.
  crystal: (colour) =>
    path('M0 -46L30 -18L20 42H-20L-30 -18Z', colour) +
    path('M0 -46L30 -18L8 -12Z', lighter(colour, 0.4)) +
    path('M30 -18L20 42L8 -12Z', deeper(colour, 0.16)) +
    path('M0 -46L-30 -18L8 -12Z', lighter(colour, 0.62)) +
    path('M-30 -18L-20 42H0L8 -12Z', lighter(colour, 0.22)),
  // The rays begin 32 from the middle and the disc ends at 25, so a gap of 7 separates them.
  sun: (colour) =>
    around(12, () => outlineRay(colour)) +
    circle(0, 0, 25, colour) +
    path('M0 -25A25 25 0 0 1 0 25Q14 0 0 -25Z', deeper(colour, 0.08)),
  bolt: (colour) =>
    path('M12 -48L-26 8H-4L-12 48L28 -12H4Z', colour) +
    path('M12 -48L4 -12H28L-12 48L-1 6Z', deeper(colour, 0.14)),
  cells: (colour) =>
    circle(-10, -6, 30, lighter(colour, 0.35)) +
    circle(-10, -6, 12, colour) +
    circle(24, 20, 19, mixed(colour, '#ffffff', 0.15)) +
    circle(24, 20, 7, deeper(colour, 0.2)) +
    circle(20, -28, 11, colour) +
    circle(-24, 34, 8, colour),
  // Rows lie 18 apart and fade towards white by 0.16 each. In a row, every `t` mirrors the arc
  // before it, which keeps the wave smooth from -44 to 44.
  waves: (colour) =>
    times(4, (i) =>
      stroke(svg`M-44 ${-26 + i * 18}q11 -14 22 0t22 0t22 0t22 0`, mixed(colour, '#ffffff', i * 0.16), 7),
    ),
  cloud: (colour) =>
    circle(-20, 8, 21, colour) +
    circle(18, 8, 23, colour) +
    circle(0, -10, 26, lighter(colour, 0.2)) +
    circle(-6, 14, 17, lighter(colour, 0.35)),
  heart: (colour) =>
    path('M0 42C-50 8 -44 -34 -18 -34C-8 -34 -2 -28 0 -20C2 -28 8 -34 18 -34C44 -34 50 8 0 42Z', colour) +
    path('M0 42C50 8 44 -34 18 -34C8 -34 2 -28 0 -20Z', deeper(colour, 0.1)),
} satisfies Record<string, Motif>

export type MotifName = keyof typeof motifs

/**
 * Defined after `motifs`, which works because `sun` reads it when it is called and not while the
 * module loads. In each point, the third number rounds the corner.
 */
const outlineRay = (colour: string) => path(outline('-4 -32 2, 0 -47 2, 4 -32 2'), colour)
