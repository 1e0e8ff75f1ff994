/** Builds markup with numbers rounded to a tenth of a unit, which is finer than any screen. */
export const svg = (parts: TemplateStringsArray, ...values: (string | number)[]) =>
  parts
    .map((part, i) => {
      const value = values[i] ?? ''
      return part + (typeof value === 'number' ? Math.round(value * 10) / 10 : value)
    })
    .join('')

const channels = (colour: string) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16))

/** Blends one colour into another by the given share. */
export function mixed(from: string, to: string, share: number) {
  const goal = channels(to)
  return `#${channels(from)
    .map((value, i) => Math.round(value + ((goal[i] ?? 0) - value) * share))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`
}

export const lighter = (colour: string, share: number) => mixed(colour, '#ffffff', share)
export const deeper = (colour: string, share: number) => mixed(colour, '#14241f', share)

/** Returns the perceived lightness, from 0 for black to 255 for white. */
export function lightness(colour: string) {
  const [red = 0, green = 0, blue = 0] = channels(colour)
  return red * 0.3 + green * 0.59 + blue * 0.11
}

/** Whether white text is readable on the colour. */
export const isDark = (colour: string) => lightness(colour) < 150

export const path = (d: string, fill: string) => `<path fill="${fill}" d="${d}"/>`

export const stroke = (d: string, colour: string, width: number) =>
  svg`<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${d}"/>`

export const circle = (x: number, y: number, radius: number, fill: string) =>
  svg`<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string) =>
  svg`<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`

export const box = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  svg`<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`

type Placement = { x?: number; y?: number; scale?: number; turn?: number }

export const placed = (content: string, { x = 0, y = 0, scale = 1, turn = 0 }: Placement) =>
  svg`<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale.toFixed(3)})">${content}</g>`

/** Repeats a drawing `count` times, rotated evenly around the origin. */
export const around = (count: number, draw: (i: number) => string, from = 0) =>
  Array.from({ length: count }, (_, i) => placed(draw(i), { turn: from + (360 / count) * i })).join('')

type Corner = readonly [x: number, y: number, radius: number]

/** Parses a list like "0 -40, 30 -40 8" into corner points with an optional radius. */
const cornersOf = (text: string) =>
  text.split(', ').map((point): Corner => {
    const [x = 0, y = 0, radius = 0] = point.split(' ').map(Number)
    return [x, y, radius]
  })

function joined(corners: Corner[]) {
  const steps = corners.map(([x, y, radius], i) => {
    const towards = ([toX, toY]: Corner) => {
      const distance = Math.hypot(toX - x, toY - y) || 1
      const share = Math.min(radius, distance / 2) / distance
      return svg`${x + (toX - x) * share} ${y + (toY - y) * share}`
    }
    const start = towards(corners.at(i - 1) ?? [x, y, 0])
    const end = towards(corners[(i + 1) % corners.length] ?? [x, y, 0])
    return `${i ? 'L' : 'M'}${start}${radius ? svg`Q${x} ${y} ${end}` : ''}`
  })
  return `${steps.join('')}Z`
}

/** Builds a closed path through corner points. */
export const outline = (corners: string) => joined(cornersOf(corners))

/** Builds a symmetric outline from half widths and heights, top to bottom. The ground is at 0, and up is negative. */
export function turned(half: string) {
  const right = cornersOf(half)
  return joined([...right, ...right.map(([x, y, radius]): Corner => [-x, y, radius]).reverse()])
}

/** These gradients add light and shadow to a shape of any colour, as a second fill on top of it. */
const lights = {
  /** Something round, lit from the left. */
  round: '0:000.26 8:000.08 22:fff.34 34:fff.06 62:000.02 88:000.2 100:000.34',
  /** A round paper surface, which shines less. */
  paper: '0:000.2 10:000.04 26:fff.2 45:fff.02 70:000.03 92:000.14 100:000.24',
  glass: '0:000.3 7:fff.1 14:fff.5 20:fff.08 70:fff.02 84:fff.26 92:000.05 100:000.3',
  flat: '0:fff.2 50:fff.0 100:000.08',
}

const stops = (text: string) =>
  text.replace(/(\d+):(\w+)(\.\d+) ?/g, '<stop offset="$1%" stop-color="#$2" stop-opacity="$3"/>')

const definitions = `<defs>${Object.entries(lights)
  .map(([id, text]) => `<linearGradient id="${id}">${stops(text)}</linearGradient>`)
  .join('')}<linearGradient id="upright" x2="0" y2="1">${stops(
  '0:fff.3 14:000.03 50:fff.1 80:000.04 100:000.2',
)}</linearGradient><radialGradient id="shadow">${stops('0:14241f.34 60:14241f.14 100:14241f.0')}</radialGradient></defs>`

export const light = (kind: keyof typeof lights | 'upright' | 'shadow') => `url(#${kind})`

/** A picture of plain colours, without light and shadow. */
export const flatPicture = (width: number, height: number, content: string, scale = 1) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * scale}" height="${height * scale}">${content}</svg>`

export const picture = (width: number, height: number, content: string, scale?: number) =>
  flatPicture(width, height, definitions + content, scale)
