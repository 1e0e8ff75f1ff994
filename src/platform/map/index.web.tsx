import L from 'leaflet'
import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
} from 'react'
import { createPortal } from 'react-dom'
import { StyleSheet, useColorScheme, View } from 'react-native'
import { getPosition } from '../geolocation'
import type { Position } from '../geolocation/types'
import { keyFocus } from '../keyFocus'
import { permissions } from '../permissions'
import { Pressable } from '../pressable'
import { drawGround } from './ground'
import { styles } from './styles'
import type { CalloutButtonProps, MapMarkerProps, MapViewProps, Margins, Region } from './types'

/**
 * Beyond this zoom the ground has no more detail. `MAX_ZOOM` is higher so that pins close together can be separated.
 */
const CLOSEST = 10
const MAX_ZOOM = 13

/** Half a pin's width is kept free at the edges, so that no pin is cut off. */
const HALF_PIN = 20

type Shown = {
  map: L.Map
  pins: Map<string, L.Marker>
  /** The identifier of the marker whose callout is open. */
  open?: string
  /** The height that other views cover at the top. A callout must stay below it. */
  covered: number
  press(identifier: string, place: Position): void
  /** Brings a pin into view when it gets keyboard focus, as it may be off screen or behind a callout. */
  reveal(identifier: string, place: Position): void
}
const MapContext = createContext<Shown | null>(null)

const pointOf = ({ latitude, longitude }: Position): L.LatLngTuple => [latitude, longitude]

const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  L.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  )

const paddingOf = ({ top, right, bottom, left }: Margins) => ({
  paddingTopLeft: [left + HALF_PIN, top] as L.PointTuple,
  paddingBottomRight: [right + HALF_PIN, bottom] as L.PointTuple,
})

/** The browser fires a click at the end of a drag, which must not press the element that the drag began on. */
function dropClicksOfDrags(map: L.Map) {
  let isDragEnd = false
  map.on('dragend', () => {
    isDragEnd = true
    setTimeout(() => (isDragEnd = false), 0)
  })
  map.getContainer().addEventListener('click', (event) => isDragEnd && event.stopPropagation(), true)
}

/** The library focuses the map when it is pressed, and browsers would then show the ring meant for keyboard focus. */
function ringForKeysOnly(box: HTMLElement) {
  box.addEventListener('pointerdown', () => box.classList.add('map-pressed'))
  box.addEventListener('keydown', () => box.classList.remove('map-pressed'))
  box.addEventListener('blur', () => box.classList.remove('map-pressed'))
}

function openMap(box: HTMLElement, region?: Region) {
  const map = L.map(box, {
    zoomControl: false,
    attributionControl: false,
    // Snapping to whole zoom levels would show a region much smaller than the view.
    zoomSnap: 0,
    minZoom: 4,
    maxZoom: MAX_ZOOM,
  })
  const colour = drawGround(map)
  dropClicksOfDrags(map)
  ringForKeysOnly(box)
  if (region) map.fitBounds(boundsOf(region), { animate: false })
  else map.setView([54, -2], 5)
  const resized = new ResizeObserver(() => map.invalidateSize({ animate: false }))
  resized.observe(box)
  const close = () => {
    resized.disconnect()
    map.remove()
  }
  return { map, colour, close }
}

const hereIcon = () => L.divIcon({ className: 'map-here', iconSize: undefined })

/** Marks the shopper's position if the permission is already granted. It never prompts. */
async function showHere(map: L.Map, isWanted: () => boolean): Promise<L.Marker | undefined> {
  if ((await permissions.check('location')) !== 'GRANTED') return undefined
  const place = await getPosition()
  if (!isWanted()) return undefined
  return L.marker(pointOf(place), { icon: hereIcon(), interactive: false, keyboard: false }).addTo(map)
}

const sheet = StyleSheet.create({
  // The map's layers have high z-indexes, which must not lift them above the rest of the page.
  view: { isolation: 'isolate' } as object,
  marker: { position: 'absolute', bottom: 0, alignItems: 'center', transform: 'translateX(-50%)' },
  callout: { position: 'absolute', bottom: '100%', overflowY: 'auto' } as object,
  foot: { position: 'sticky', bottom: 0 } as object,
})
const fill = { position: 'absolute', inset: 0 } as const

/** This is the browser's `MapView`. It draws its own ground and loads no tiles. */
export function MapView({ ref, initialRegion, centre, margins, ...props }: MapViewProps) {
  const box = useRef<HTMLDivElement>(null)
  const [shown, setShown] = useState<ReturnType<typeof openMap>>()
  const [pins] = useState(() => new Map<string, L.Marker>())
  const [open, setOpen] = useState<string>()
  const isDark = useColorScheme() === 'dark'
  const { map, colour } = shown ?? {}

  const pressGround = useEffectEvent(() => props.onPress())
  const begin = useEffectEvent((element: HTMLElement) => {
    const opened = openMap(element, initialRegion)
    // The map is coloured at once, or its first frame would show the library's bright blue.
    opened.colour(isDark)
    opened.map.on('click', ({ originalEvent }) => {
      if ((originalEvent.target as Element).closest('.leaflet-marker-icon')) return
      setOpen(undefined)
      pressGround()
    })
    setShown(opened)
    props.onReady()
    return opened.close
  })
  useEffect(() => (box.current ? begin(box.current) : undefined), [])
  useEffect(() => colour?.(isDark), [colour, isDark])

  const { latitude, longitude } = centre ?? {}
  useEffect(() => {
    if (!map || latitude === undefined || longitude === undefined) return
    map.setView([latitude, longitude], CLOSEST, { animate: false })
    // The callout is closed here because its marker may still be among those around the new place.
    setOpen(undefined)
  }, [map, latitude, longitude])

  const covered = margins.top
  const { showsUserLocation } = props
  useEffect(() => {
    if (!map || !showsUserLocation) return
    let isWanted = true
    const here = showHere(map, () => isWanted).catch(() => undefined)
    return () => {
      isWanted = false
      void here.then((marker) => marker?.remove())
    }
    // The effect also runs when the centre changes, because the shopper may have just granted the permission.
  }, [map, showsUserLocation, latitude, longitude])

  useImperativeHandle(
    ref,
    () => ({
      centreOn(place) {
        map?.setView(pointOf(place), CLOSEST, { animate: false })
        setOpen(undefined)
      },
      fitTo(markerIds, around) {
        const places = markerIds.flatMap((id) => pins.get(id)?.getLatLng() ?? [])
        if (!map || !places.length) return
        // The covered height is added here. The phones' maps allow for it themselves.
        const padding = paddingOf({ ...around, top: covered + around.top })
        map.fitBounds(L.latLngBounds(places), { ...padding, maxZoom: CLOSEST })
      },
      bringToLowerEdge(place) {
        if (!map) return
        const { x, y } = map.latLngToContainerPoint(pointOf(place))
        const size = map.getSize()
        map.panBy([x - size.x / 2, y - size.y + margins.bottom])
      },
    }),
    [map, pins, covered, margins.bottom],
  )

  const closeByKey = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key !== 'Escape' || !open || box.current?.closest('[inert]')) return
    // The focus moves to the pin, because the focused element may disappear with the callout.
    pins.get(open)?.getElement()?.querySelector('button')?.focus()
    setOpen(undefined)
  })
  useEffect(() => {
    const onKey = (event: KeyboardEvent) => closeByKey(event)
    addEventListener('keydown', onKey)
    return () => removeEventListener('keydown', onKey)
  }, [])

  const press = (identifier: string, place: Position) => {
    setOpen(identifier)
    props.onMarkerPress(place)
  }
  const reveal = (identifier: string, place: Position) => {
    if (identifier === open) return
    setOpen(undefined)
    map?.panInside(pointOf(place), paddingOf({ ...margins, top: covered + 2 * HALF_PIN }))
  }
  return (
    <View testID={props.testID} style={[props.style, sheet.view]}>
      <style href="map" precedence="default">
        {styles}
      </style>
      <div ref={box} role="region" aria-label={props.accessibilityLabel} style={fill} />
      {map && <MapContext value={{ map, pins, open, covered, press, reveal }}>{props.children}</MapContext>}
    </View>
  )
}

/** The icons themselves let presses through to the map. */
function pressableBox() {
  const element = document.createElement('div')
  element.style.pointerEvents = 'auto'
  // In a short window a callout scrolls, and that must not zoom the map.
  L.DomEvent.disableScrollPropagation(element)
  return element
}

const emptyIcon = (html: HTMLElement) => L.divIcon({ html, className: '', iconSize: [0, 0] })

/** This attribute makes the screen leave the Escape key to an open callout. */
const opensCallout = { 'aria-haspopup': 'dialog' } as object

function Pin({ shown, ...props }: MapMarkerProps & { shown: Shown }) {
  const { identifier, place, callout } = props
  const { latitude, longitude } = place
  const { map, pins } = shown
  const [element] = useState(pressableBox)
  const [marker, setMarker] = useState<L.Marker>()
  const isOpen = Boolean(callout) && shown.open === identifier

  useEffect(() => {
    const added = L.marker([latitude, longitude], {
      icon: emptyIcon(element),
      interactive: false,
      keyboard: false,
    }).addTo(map)
    pins.set(identifier, added)
    setMarker(added)
    return () => {
      pins.delete(identifier)
      added.remove()
    }
  }, [map, pins, element, identifier, latitude, longitude])
  useEffect(() => void marker?.setZIndexOffset(isOpen ? 100_000 : 0), [marker, isOpen])

  const pin: ReactNode = callout ? (
    <Pressable
      testID={props.testID}
      role="button"
      aria-label={props.accessibilityLabel}
      aria-expanded={isOpen}
      {...opensCallout}
      onPress={() => shown.press(identifier, place)}
      {...keyFocus(() => shown.reveal(identifier, place))}
    >
      {props.children}
    </Pressable>
  ) : (
    <View testID={props.testID} role="img" aria-label={props.accessibilityLabel}>
      {props.children}
    </View>
  )
  return createPortal(
    <View style={sheet.marker}>
      {pin}
      {isOpen && (
        <View
          testID={props.calloutTestID}
          style={[sheet.callout, { maxHeight: map.getSize().y - shown.covered - 3 * HALF_PIN }]}
        >
          {callout}
        </View>
      )}
    </View>,
    element,
  )
}

export function MapMarker(props: MapMarkerProps) {
  const shown = use(MapContext)
  return shown && <Pin {...props} shown={shown} />
}

/** Stays in view while the rest of a callout is scrolled. */
export const CalloutButton = ({ testID, onPress, children }: CalloutButtonProps) => (
  <View testID={testID} style={sheet.foot}>
    {children(onPress)}
  </View>
)
