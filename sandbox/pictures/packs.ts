/*
 * Draws packs such as jars, cartons and pouches as SVG markup, each with a label wrapped on its
 * front. An entry in `packs` holds measurements and the drawings that go beneath and above the
 * label; `pack` looks one up and stacks it all in a fixed order. The label itself comes from a
 * function passed in, so the same container can show its front or its back. It is drawn as a flat
 * rectangle, clipped to the pack's outline, and then covered with the pack's lighting so that it
 * seems to follow the surface.
 */
import { label, type Area, type Label, type Wording } from './labels'
import {
  deeper,
  ellipse,
  isDark,
  light,
  lighter,
  mixed,
  outline,
  path,
  placed,
  stroke,
  svg,
  turned,
} from './shapes'

/**
 * Taken from the parameter of `light`, so a kind of lighting added there is accepted here without
 * a change.
 */
type Light = Parameters<typeof light>[0]

/** A pack stands on y = 0 and is centred on x = 0. Up is negative. */
type Pack = {
  /**
   * Sets the size of the shadow, so it counts the widest part of the container, including the
   * visible side of a box.
   */
  width: number
  /**
   * Reaches from the floor to the topmost part. `pack` doesn't use it for drawing, so it must be
   * kept in step with the shapes by hand.
   */
  height: number
  /** The area that the label covers; `cut` is the outline that clips it. */
  label: Area
  /**
   * Without it, the label's rectangle is the outline. The lighting is painted in the same outline.
   */
  cut?: string
  /** The part of the label that faces the shopper, where it differs. */
  front?: Area
  /** The lighting of the label. */
  light: Light
  /** Draws the container beneath the label. */
  under?: (wording: Wording) => string
  /**
   * Drawn last and not clipped, for seams and glints. It is a finished string, so it can't depend
   * on the wording.
   */
  over?: string
}

const times = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('')

/**
 * Paints the same shape twice, first in its colour and then with the lighting over it.
 */
const lit = (shape: string, colour: string, kind: Light = 'round') =>
  path(shape, colour) + path(shape, light(kind))

/**
 * Gives just the right-hand profile, from top to bottom; `turned` makes the symmetrical shape. The
 * third number of a point rounds its corner.
 */
const rounded = (half: number, top: number, bottom: number, radius: number) =>
  turned(svg`${half} ${top} ${radius}, ${half} ${bottom} ${radius}`)

/** Draws a cylinder between two heights. */
const ring = (half: number, top: number, bottom: number, colour: string, radius = 4) =>
  lit(rounded(half, top, bottom, radius), colour)

/** Draws a cap with grooves, which lie closer together towards the edges. */
const cap = (half: number, top: number, bottom: number, colour: string) => {
  const shape = rounded(half, top, bottom, 8)
  // Thirteen grooves are spaced by the sine of their angle, as on a real cylinder seen from the
  // side. On a cap with a half width of 82, the middle ones are 19.6 apart and the outermost 4.7.
  const grooves = times(13, (i) =>
    stroke(
      svg`M${Math.sin(((i - 6) / 13) * Math.PI) * half} ${top + 10}V${bottom - 6}`,
      deeper(colour, 0.25),
      1.5,
    ),
  )
  // The lighting goes over the grooves, so they darken with the cap towards its edges.
  return path(shape, colour) + grooves + path(shape, light('round'))
}

/**
 * Both heights are y values with the top more negative: a top of -228 and a bottom of -20 give a
 * label 208 high.
 */
const area = (width: number, top: number, bottom: number): Area => ({
  x: -width / 2,
  y: top,
  width,
  height: bottom - top,
})

/** A dark vessel has a dark cap. */
const capColour = ({ look }: Wording) => (isDark(look.vessel) ? deeper(look.vessel, 0.5) : look.main)

const amber = '#8a5220'

const carton = (width: number, height: number): Pack => {
  // The visible side is a fifth of the shorter dimension. A carton of 196 by 330 gets a side of
  // 39.2; its front then runs from -117.6 to 78.4 and the side on to 117.6, so the whole is
  // centred.
  const depth = Math.min(width, height) * 0.2
  const right = (width - depth) / 2
  return {
    width: width + depth,
    height,
    label: { x: right - width, y: -height, width, height },
    light: 'flat',
    // The far edge of the side starts lower at the top and ends higher at the bottom, which gives
    // the perspective. Its colour follows the style's background, or the accent where paper alone
    // would look plain, and is made deeper to lie in shade. Every style needs an entry here.
    under: ({ look, colour }) =>
      path(
        outline(
          svg`${right} ${-height}, ${right + depth} ${-height + depth * 0.45}, ${right + depth} ${-depth * 0.35}, ${right} 0`,
        ),
        deeper(
          {
            frame: look.paper,
            arch: look.accent,
            playful: look.accent,
            block: mixed(colour, look.main, 0.35),
            band: look.main,
            sport: look.main,
          }[look.style],
          0.24,
        ),
      ),
  }
}

/** A pouch stands upright and has a sealed top. */
const pouch = (width: number, height: number): Pack => {
  const half = width / 2
  // The seal takes 7.5% of the height: on a pouch 352 high it ends at -325.6. The front starts 18
  // below it, so no text runs into the seal.
  const welded = -height + height * 0.075
  // The label is 4 wider than the pouch and goes 6 below the floor, because the outline bulges at
  // the sides and the bottom. Without the surplus, bare strips would show inside the cut.
  return {
    width,
    height,
    label: area(width + 4, -height, 6),
    front: area(width - 44, welded + 18, -26),
    cut: svg`M${-half + 8} ${-height}H${half - 8}Q${half - 4} ${-height * 0.8} ${half} ${-height * 0.35}Q${half + 2} -16 ${half - 12} -6Q0 10 ${-half + 12} -6Q${-half - 2} -16 ${-half} ${-height * 0.35}Q${-half + 4} ${-height * 0.8} ${-half + 8} ${-height}Z`,
    light: 'round',
    over:
      path(svg`M${-half + 8} ${-height}H${half - 8}L${half - 7} ${welded}H${-half + 7}Z`, light('flat')) +
      stroke(svg`M${-half + 9} ${welded}H${half - 9}`, '#ffffff', 1.2) +
      path(svg`M${-half + 12} -6Q0 10 ${half - 12} -6Q0 -44 ${-half + 12} -6Z`, light('upright')),
  }
}

/** The torn edges of a wrapper. */
const torn = (half: number, height: number) =>
  turned(times(15, (i) => svg`${i ? ', ' : ''}${half - (i % 2) * 6} ${-height + (height / 14) * i}`))

/**
 * `satisfies` checks the entries and keeps their names for `PackName`. Within `under`, later parts
 * cover earlier ones, and neighbouring parts overlap by a few units so that no gap shows.
 */
export const packs = {
  jar: {
    width: 204,
    height: 322,
    label: area(200, -228, -20),
    front: area(168, -216, -32),
    light: 'paper',
    // The cap reaches down to -256 and the neck up to -264, so the cap hides the neck's rim.
    under: (wording) =>
      lit(turned('74 -264, 74 -252 6, 100 -236 18, 100 0 18'), wording.look.vessel) +
      cap(82, -322, -256, capColour(wording)),
  },
  tub: {
    width: 284,
    height: 330,
    label: area(270, -262, -10),
    front: area(224, -244, -28),
    light: 'paper',
    // The lid is 7 wider than the tub on each side, which makes its overhanging edge.
    under: ({ look }) =>
      lit(turned('135 -272 4, 135 0 16'), look.vessel) + cap(142, -330, -268, deeper(look.main, 0.5)),
  },
  dropper: {
    width: 124,
    height: 322,
    label: area(124, -174, -14),
    front: area(104, -166, -22),
    light: 'paper',
    // Glass, cap and rubber bulb have fixed colours, so the wording plays no part. The bulb stands
    // on the cap, both meeting at -250.
    under: () =>
      lit(turned('26 -214, 26 -204 6, 62 -188 14, 62 0 12'), amber, 'glass') +
      cap(31, -250, -206, '#26231f') +
      lit(turned('14 -322 13, 19 -272 8, 23 -250'), '#3a3733'),
  },
  pump: {
    width: 170,
    height: 388,
    label: area(164, -252, -16),
    front: area(134, -240, -28),
    light: 'paper',
    // Built from the stem outwards. The vessel comes last because its shoulder, starting at -286,
    // has to cover the foot of the collar, which ends at -280.
    under: ({ look }) =>
      ring(7, -352, -300, deeper(look.vessel, 0.15), 2) +
      lit(
        'M-22 -350Q-24 -386 0 -388H56Q74 -388 76 -366L64 -363Q61 -372 50 -372H24V-350Z',
        look.main,
        'flat',
      ) +
      cap(27, -312, -280, look.main) +
      lit(turned('28 -286, 82 -270 24, 82 0 16'), look.vessel),
  },
  flask: {
    width: 160,
    height: 366,
    label: area(160, -272, -18),
    front: area(130, -258, -32),
    light: 'paper',
    under: (wording) =>
      lit(turned('48 -314 6, 80 -290 30, 80 0 22'), wording.look.vessel) +
      ring(48, -366, -313, capColour(wording), 8),
  },
  tube: {
    width: 180,
    height: 372,
    label: area(180, -354, -58),
    front: area(124, -336, -78),
    cut: outline('-90 -354, 90 -354, 64 -58, -64 -58'),
    light: 'paper',
    // The seam is lit flat and gets 14 crimp lines, 12.6 apart. The cap at the foot starts at -60,
    // and the label, drawn later, overlaps it by 2. The front is 124 wide so that it still fits
    // where the tube narrows.
    under: ({ look }) =>
      lit(outline('-91 -372 3, 91 -372 3, 90 -352, -90 -352'), look.vessel, 'flat') +
      times(14, (i) => stroke(svg`M${-82 + i * 12.6} -369V-356`, deeper(look.vessel, 0.2), 1.4)) +
      ring(59, -60, 0, look.main, 7),
  },
  pot: {
    width: 244,
    height: 186,
    label: area(228, -122, -8),
    front: area(186, -114, -16),
    light: 'paper',
    under: ({ look }) =>
      lit(turned('114 -134 6, 114 0 20'), look.vessel) + ring(121, -186, -128, look.main, 9),
  },
  carton: carton(196, 330),
  teaBox: carton(290, 210),
  bar: {
    width: 400,
    height: 152,
    label: area(400, -152, 0),
    front: area(316, -136, -18),
    cut: torn(200, 152),
    light: 'upright',
    over: [-1, 1]
      .map((side) => times(3, (i) => stroke(svg`M${side * (172 + i * 7)} -148V-4`, '#ffffff', 1)))
      .join(''),
  },
  can: {
    width: 146,
    height: 306,
    label: area(146, -276, -18),
    front: area(114, -264, -30),
    light: 'round',
    // The wall is straight from -275 to -18 and narrows above and below. The label covers just
    // that part, leaving the metal bare at both ends.
    under: () => lit(turned('56 -306 3, 56 -298, 73 -275 6, 73 -18 6, 58 0 4'), '#cfd4d6'),
  },
  bottle: {
    width: 136,
    height: 396,
    label: area(136, -206, -30),
    front: area(110, -196, -40),
    light: 'paper',
    // The glass takes the colour of the contents, as if they showed through.
    under: ({ colour, look }) =>
      lit(turned('21 -380 4, 21 -322 10, 68 -246 44, 68 0 16'), lighter(colour, 0.12), 'glass') +
      cap(24, -396, -358, look.main),
  },
  brick: {
    width: 200,
    height: 366,
    label: { x: -100, y: -320, width: 160, height: 320 },
    light: 'flat',
    // The front runs from -100 to 60 and carries the label; these shapes add the side and the
    // sloping top, each in its own shade. The screw cap sits at x = -20, the middle of the front.
    under: ({ look }) =>
      path('M60 -320L100 -306V-10L60 0Z', deeper(look.paper, 0.24)) +
      path('M-100 -320L-72 -348H76L100 -306L60 -320Z', deeper(look.paper, 0.1)) +
      placed(ring(20, -22, 0, look.main), { x: -20, y: -340 }),
  },
  honeyJar: {
    width: 212,
    height: 250,
    label: area(210, -170, -34),
    front: area(170, -160, -44),
    light: 'paper',
    under: ({ colour, look }) =>
      lit(turned('88 -208 4, 105 -188 20, 105 0 24'), lighter(colour, 0.06), 'glass') +
      cap(94, -250, -200, look.main),
  },
  pouch: pouch(266, 352),
  soap: {
    width: 300,
    height: 172,
    label: { x: -92, y: -172, width: 184, height: 172 },
    light: 'flat',
    // The label is a sleeve around the middle of the bar. It is 172 high against the bar's 166, so
    // it stands out by 3 above and below.
    under: ({ colour }) =>
      lit(outline('-150 -169 24, 150 -169 24, 150 -3 24, -150 -3 24'), lighter(colour, 0.5), 'upright'),
  },
  stick: {
    width: 116,
    height: 276,
    label: area(116, -176, -18),
    front: area(94, -166, -28),
    light: 'paper',
    // The cap is narrower than the body and ends 2 below the body's top, which it therefore
    // overlaps.
    under: ({ look }) =>
      lit(turned('58 -188 4, 58 0 10'), look.vessel) + lit(turned('53 -276 22, 55 -186 3'), look.main),
  },
  spray: {
    width: 184,
    height: 402,
    label: area(170, -236, -16),
    front: area(138, -226, -28),
    light: 'paper',
    // The trigger comes first so that the head covers its joint. The head, collar and bottle
    // follow downwards, each hiding the lower end of the one before.
    under: ({ look }) =>
      path('M30 -376Q38 -352 56 -338L50 -332Q30 -344 22 -368Z', deeper(look.main, 0.3)) +
      lit(
        'M-36 -392Q-40 -402 -28 -402H44Q64 -400 70 -374L52 -372L46 -380H24L22 -334H-16L-18 -372Q-34 -378 -36 -392Z',
        look.main,
        'flat',
      ) +
      cap(25, -342, -310, deeper(look.main, 0.15)) +
      lit(turned('26 -314, 85 -254 40, 85 0 18'), look.vessel),
  },
  candle: {
    width: 196,
    height: 250,
    label: area(150, -158, -36),
    light: 'paper',
    // The surface of the wax is drawn last. It starts at -206 and hides the foot of the wick,
    // which goes down to -196, so the wick seems to stand in it.
    under: ({ colour }) =>
      path('M0 -250C10 -234 12 -224 0 -214C-12 -224 -10 -234 0 -250Z', '#f6b73c') +
      stroke('M0 -217V-196', '#4a4038', 3) +
      lit(turned('98 -204 5, 98 0 20'), lighter(colour, 0.5), 'glass') +
      ellipse(0, -198, 90, 8, lighter(colour, 0.75)),
  },
  softPack: {
    width: 336,
    height: 206,
    label: area(340, -204, 6),
    front: area(264, -172, -34),
    cut: 'M-150 -192Q0 -212 150 -192Q172 -172 165 -100Q172 -28 150 -8Q0 10 -150 -8Q-172 -28 -165 -100Q-172 -172 -150 -192Z',
    light: 'upright',
  },
  slab: {
    width: 206,
    height: 350,
    label: area(202, -330, -20),
    light: 'flat',
    // The board is 20 taller than the label at both ends, and the label is 2 wider on each side so
    // that no board shows there.
    under: () => lit(outline('-99 -350, 99 -350, 99 0, -99 0'), '#d8b469', 'upright'),
  },
  fizzTube: {
    width: 110,
    height: 350,
    label: area(104, -298, -6),
    front: area(84, -288, -18),
    light: 'round',
    // The stopper reaches down to -298 and covers the tube's rim at -304.
    under: ({ look }) => lit(turned('52 -304 2, 52 0 7'), '#ffffff') + ring(55, -350, -298, look.main, 8),
  },
  parcel: {
    width: 330,
    height: 232,
    label: { x: -130, y: -150, width: 118, height: 84 },
    light: 'flat',
    // The label is a small sticker on the front of the box. With no `front` given, the margin of
    // 14 leaves 90 by 56 for its contents.
    under: ({ look }) =>
      path('M118 -212L165 -186V-16L118 0Z', '#a97f4f') +
      lit('M-165 -212H118V0H-165Z', '#cda26d', 'flat') +
      path('M-40 -212H-4V0H-40Z', lighter(look.accent, 0.45)) +
      path('M-165 -212L-128 -232H146L165 -186L118 -212Z', '#dfbb8b'),
  },
  gift: {
    width: 236,
    height: 262,
    label: { x: 34, y: -132, width: 66, height: 46 },
    light: 'flat',
    // The lid comes after the box and sticks out by 10 on each side. The ribbon runs over both,
    // and the knot is drawn last to cover the point where the bows meet.
    under: ({ look }) =>
      lit('M-108 -172H108V0H-108Z', look.main, 'paper') +
      lit('M-118 -206H118V-164H-118Z', lighter(look.main, 0.12), 'paper') +
      path('M-18 -206H18V0H-18Z', look.accent) +
      path(
        'M0 -204C20 -262 78 -268 84 -238C88 -212 40 -200 0 -204C-40 -200 -88 -212 -84 -238C-78 -268 -20 -262 0 -204Z',
        look.accent,
      ) +
      path(
        'M0 -206C24 -246 58 -252 62 -236C62 -222 30 -208 0 -206C-30 -208 -62 -222 -62 -236C-58 -252 -24 -246 0 -206Z',
        deeper(look.accent, 0.25),
      ) +
      ellipse(0, -206, 15, 12, lighter(look.accent, 0.3)),
  },
} satisfies Record<string, Pack>

export type PackName = keyof typeof packs

/** The clip path is named after its outline, as several packs may share a picture. */
function cutTo(shape: string, content: string) {
  // Hashes the outline's characters to a number below 1e9, small enough for each step to stay
  // exact. An outline of just `M`, code 77, would give 7 × 31 + 77 = 294. Equal outlines get the
  // same name, so a repeated clip path is identical to the first.
  const id = `cut${[...shape].reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) % 1e9, 7)}`
  return `<clipPath id="${id}"><path d="${shape}"/></clipPath><g clip-path="url(#${id})">${content}</g>`
}

/**
 * `covering` draws the label and defaults to the front; `backLabel(code)` fits here too.
 */
export function pack(name: PackName, wording: Wording, covering: Label = label) {
  // Naming the type `Pack` is needed because the entries differ in which optional fields they
  // have.
  const { width, label: whole, light: kind, under, over = '', ...shapes }: Pack = packs[name]
  const { x, y } = whole
  // Packs without a front of their own keep a margin of 14 on all sides, so their labels must be
  // more than 28 wide and high.
  const front = shapes.front ?? { x: x + 14, y: y + 14, width: whole.width - 28, height: whole.height - 28 }
  const shape = shapes.cut ?? svg`M${x} ${y}h${whole.width}v${whole.height}h${-whole.width}z`
  // The order builds the picture from the floor up: shadow, container, clipped label, lighting on
  // the label, then seams and glints. The shadow is shifted slightly to the right and is wider
  // than the pack: at a width of 204, it reaches 122.4 to each side of x = 8.16.
  return [
    ellipse(width * 0.04, 1, width * 0.6, width * 0.06 + 6, light('shadow')),
    under?.(wording) ?? '',
    cutTo(shape, covering(whole, front, wording)),
    path(shape, light(kind)),
    over,
  ].join('')
}
