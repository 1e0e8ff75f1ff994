import { cameraOver, cornersAbove, edgePadding } from './systemRules'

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
  "on %s, keeps the map's margins free and moves a place to the lower edge",
  (os, padding, sides) => {
    expect(edgePadding(os, margins)).toEqual(padding)
    expect(cornersAbove(os, place, view)).toEqual(
      [53, 51].flatMap((latitude) => sides.map((longitude) => ({ latitude, longitude }))),
    )
  },
)

it.each([
  ['wide', { latitudeDelta: 1, longitudeDelta: 90 }, 2],
  // A square map of the whole world ends at this latitude.
  ['high', { latitudeDelta: 2 * 85.0511, longitudeDelta: 1 }, 0],
])('shows all of a %s region on Android', (_, extent, zoom) => {
  const { center, ...camera } = cameraOver(
    { latitude: 0, longitude: 1, ...extent },
    { width: 256, height: 256 },
  )
  expect(center).toEqual({ latitude: 0, longitude: 1 })
  expect(camera).toEqual({ heading: 0, pitch: 0, zoom: expect.closeTo(zoom, 4) })
})
