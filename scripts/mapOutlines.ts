import { readFileSync } from 'node:fs'

type Point = [longitude: number, latitude: number]
type Shape = { properties: { name: string } } & (
  { type: 'Polygon'; arcs: number[][] } | { type: 'MultiPolygon'; arcs: number[][][] }
)
type Topology = {
  arcs: Point[][]
  transform: { scale: Point; translate: Point }
  objects: { countries: { geometries: Shape[] } }
}

/** The countries with stores are drawn in detail. Their neighbours are drawn only so that borders are not coasts. */
const ours = ['United Kingdom', 'Ireland', 'Netherlands', 'Isle of Man']
const neighbours = [
  ...['Belgium', 'Luxembourg', 'France', 'Germany', 'Denmark', 'Norway', 'Sweden', 'Iceland', 'Faeroe Is.'],
  ...['Switzerland', 'Austria', 'Czechia', 'Poland', 'Italy', 'Spain', 'Portugal', 'Jersey', 'Guernsey'],
]

/** Both values are in degrees: how far an outline may deviate, and the size of the smallest island that is drawn. */
const FINE = { tolerance: 0.004, island: 0.03 }
const COARSE = { tolerance: 0.06, island: 0.5 }
/** Coordinates are rounded to this many steps per degree. */
const STEPS = 400

function distance([x, y]: Point, [ax, ay]: Point, [bx, by]: Point) {
  const [dx, dy] = [bx - ax, by - ay]
  const length = dx * dx + dy * dy
  const along = length ? Math.max(0, Math.min(1, ((x - ax) * dx + (y - ay) * dy) / length)) : 0
  return Math.hypot(x - ax - along * dx, y - ay - along * dy)
}

/** Drops the points that lie within the tolerance of the line between the remaining ones. */
function simplify(line: Point[], tolerance: number): Point[] {
  const [first, last] = [line[0], line.at(-1)]
  if (line.length < 3 || !first || !last) return line
  const offs = line.slice(1, -1).map((point) => distance(point, first, last))
  const most = Math.max(...offs)
  if (most <= tolerance) return [first, last]
  const at = offs.indexOf(most) + 1
  return [...simplify(line.slice(0, at + 1), tolerance).slice(0, -1), ...simplify(line.slice(at), tolerance)]
}

/** Encodes a ring, each point as its distance in steps from the previous one. */
function written(ring: Point[]) {
  let [x, y] = [0, 0]
  const steps = ring.flatMap(([longitude, latitude]) => {
    const [toX, toY] = [Math.round(longitude * STEPS), Math.round(latitude * STEPS)]
    const step = [toX - x, toY - y]
    ;[x, y] = [toX, toY]
    return step[0] || step[1] ? step : []
  })
  return steps.join(' ').replaceAll(' -', '-')
}

const spanOf = (numbers: number[]) => Math.max(...numbers) - Math.min(...numbers)

/** Generates the base of the browser's map: the coasts and borders of our countries and their neighbours. */
export function mapOutlines(): string {
  const file = 'node_modules/world-atlas/countries-10m.json'
  const { arcs, transform, objects } = JSON.parse(readFileSync(file, 'utf8')) as Topology
  const { scale, translate } = transform
  const shapes = objects.countries.geometries
  const isOurs = ({ properties }: Shape) => ours.includes(properties.name)
  const fine = new Set(
    shapes
      .filter(isOurs)
      .flatMap(({ arcs }) => (arcs.flat(2) as number[]).map((arc) => (arc < 0 ? ~arc : arc))),
  )

  const lines = arcs.map((arc, index) => {
    let [x, y] = [0, 0]
    const line = arc.map(([dx, dy]): Point => {
      ;[x, y] = [x + dx, y + dy]
      return [x * scale[0] + translate[0], y * scale[1] + translate[1]]
    })
    // A ring has no end points to measure from, so each half is simplified on its own.
    const middle = Math.floor(line.length / 2)
    const { tolerance } = fine.has(index) ? FINE : COARSE
    return [
      ...simplify(line.slice(0, middle + 1), tolerance).slice(0, -1),
      ...simplify(line.slice(middle), tolerance),
    ]
  })
  const lineOf = (arc: number) => (arc < 0 ? [...(lines[~arc] ?? [])].reverse() : (lines[arc] ?? []))

  const countries = shapes
    .filter((shape) => isOurs(shape) || neighbours.includes(shape.properties.name))
    .map((shape) => {
      const outer = shape.type === 'Polygon' ? [shape.arcs[0]] : shape.arcs.map((polygon) => polygon[0])
      const { island } = isOurs(shape) ? FINE : COARSE
      return outer
        .map((ring = []) => ring.flatMap(lineOf))
        .filter((ring) => {
          const [longitudes, latitudes] = [ring.map(([x]) => x), ring.map(([, y]) => y)]
          const isNear =
            Math.min(...longitudes) > -26 && Math.max(...longitudes) < 32 && Math.min(...latitudes) > 35
          return isNear && ring.length > 3 && Math.max(spanOf(longitudes), spanOf(latitudes)) > island
        })
        .map(written)
    })
  return [
    '// Made by scripts/mapOutlines.ts',
    `export const STEPS = ${STEPS}`,
    '/** A country a line; rings are parted by ";", and hold the steps from point to point in parts of a degree. */',
    `export const outlines = ${JSON.stringify(countries.map((rings) => rings.join(';')).join('\n'))}`,
    '',
  ].join('\n')
}
