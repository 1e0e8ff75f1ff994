import L from 'leaflet'
import { outlines, STEPS } from './outlines.generated'
import { towns } from './towns'

const looks = {
  light: { sea: '#d4e4f2', land: '#f7f5ee', line: '#b9b6a8', town: '#585858', halo: '#f7f5ee' },
  dark: { sea: '#1c1d23', land: '#33333b', line: '#5c5c62', town: '#cdcdcd', halo: '#33333b' },
}

/** Holds the zoom level from which towns of each size are labelled. Below it the labels would overlap. */
const namedFrom = [5, 7, 8, 8.8]

function ringOf(steps: string): L.LatLngTuple[] {
  let [x, y] = [0, 0]
  const numbers = steps.match(/-?\d+/g)?.map(Number) ?? []
  return numbers.flatMap((step, i): L.LatLngTuple[] => {
    if (i % 2 === 0) {
      x += step
      return []
    }
    y += step
    return [[y / STEPS, x / STEPS]]
  })
}

const nameOf = (name: string) => {
  const element = document.createElement('span')
  element.textContent = name
  // A screen reader would otherwise read more than a hundred towns before the first pin.
  element.ariaHidden = 'true'
  return element
}

/** Draws coasts, borders and towns, so that the map needs no outside tiles. Returns the function that colours them. */
export function drawGround(map: L.Map): (isDark: boolean) => void {
  const renderer = L.canvas({ padding: 0.6 })
  const countries = outlines.split('\n').map((rings) =>
    L.polygon(
      rings.split(';').map((ring) => [ringOf(ring)]),
      { renderer, interactive: false, weight: 1, fillOpacity: 1 },
    ).addTo(map),
  )

  const labels = namedFrom.map((_, index) =>
    L.layerGroup(
      towns.flat().flatMap(({ name, latitude, longitude, size }) =>
        size === index + 1
          ? L.marker([latitude, longitude], {
              interactive: false,
              keyboard: false,
              zIndexOffset: -100_000,
              icon: L.divIcon({
                html: nameOf(name),
                className: `map-town map-town-${size}`,
                iconSize: [0, 0],
              }),
            })
          : [],
      ),
    ),
  )
  const nameTowns = () =>
    labels.forEach((names, index) => {
      const isNamed = map.getZoom() >= (namedFrom[index] ?? 0)
      if (isNamed !== map.hasLayer(names)) map[isNamed ? 'addLayer' : 'removeLayer'](names)
    })
  map.on('zoomend', nameTowns)
  map.whenReady(nameTowns)

  return (isDark) => {
    const { sea, land, line, town, halo } = looks[isDark ? 'dark' : 'light']
    const { style } = map.getContainer()
    style.background = sea
    style.color = town
    style.textShadow = `0 0 2px ${halo}, 0 0 3px ${halo}`
    countries.forEach((country) => country.setStyle({ color: line, fillColor: land }))
  }
}
