import { cornersAbove, edgePadding } from './systemRules'

const margins = { top: 1, right: 2, bottom: 3, left: 4 }
const view = {
  northEast: { latitude: 52, longitude: 4 },
  southWest: { latitude: 50, longitude: 0 },
}
const place = { latitude: 51, longitude: 1 }

it.each([
  ['ios', margins, [0, 4]],
  ['android', { top: 1, right: -2, bottom: -3, left: -4 }, [-1, 3]],
] as const)(
  'leaves room on %s as it wants to be told, and puts a place on the lower edge',
  (os, padding, sides) => {
    expect(edgePadding(os, margins)).toEqual(padding)
    expect(cornersAbove(os, place, view)).toEqual(
      [53, 51].flatMap((latitude) => sides.map((longitude) => ({ latitude, longitude }))),
    )
  },
)
