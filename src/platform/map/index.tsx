import {
  Children,
  createContext,
  isValidElement,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { View } from 'react-native'
import SystemMap, { Callout, CalloutSubview, Marker, type MapMarker as SystemMarker } from 'react-native-maps'
import { device } from '../device'
import type { Position } from '../geolocation/types'
import { windowSize } from '../size'
import { cameraOn, cameraOver, CLOSEST_ZOOM, cornersAbove, edgePadding, isGroundPress } from './systemRules'
import type { CalloutButtonProps, MapMarkerProps, MapViewProps } from './types'

const { os } = device
const isAndroid = os === 'android'

/** This extent is smaller than any map can show. With 0, iOS would keep its current extent. */
const closest = { latitudeDelta: 1e-4, longitudeDelta: 1e-4 }

/** This margin, in degrees, makes iOS show a single marker about as closely as Android does, not down to the roof. */
const NEAR = 0.001

const cornersOf = ({ latitude, longitude }: Position): Position[] =>
  [-NEAR, NEAR].map((side) => ({ latitude: latitude + side, longitude: longitude + side }))

/** Holds the positions of a map's markers, by identifier. */
const PlacesContext = createContext(new Map<string, Position>())

const keysOf = (children: MapViewProps['children']) =>
  Children.toArray(children)
    .map((child) => isValidElement(child) && child.key)
    .join()

/** Shows the system's native map. */
export function MapView({
  ref,
  initialRegion,
  centre,
  margins,
  onReady,
  onPress,
  onMarkerPress,
  children,
  ...rest
}: MapViewProps) {
  const map = useRef<SystemMap>(null)
  const [places] = useState(() => new Map<string, Position>())
  const [timesMade, setTimesMade] = useState(0)
  const [hasSize, setHasSize] = useState(false)
  const isReady = timesMade > 0 && hasSize
  const tellReady = useEffectEvent(onReady)
  useEffect(() => {
    if (isReady) tellReady()
  }, [isReady, timesMade])
  useImperativeHandle(
    ref,
    () => ({
      centreOn: (place) =>
        isAndroid
          ? map.current?.setCamera(cameraOn(place))
          : map.current?.animateToRegion({ ...place, ...closest }, 0),
      fitTo(markerIds, around) {
        // On a small phone held sideways the keyboard leaves the map no room, and Android would end the app.
        if (!hasSize) return
        // We fit to coordinates, because iOS ignores the padding when it fits to markers by their ids.
        const corners = markerIds.flatMap((id) => {
          const place = places.get(id)
          return place ? cornersOf(place) : []
        })
        if (!corners.length) return
        map.current?.fitToCoordinates(corners, { edgePadding: edgePadding(os, around), animated: true })
      },
      bringToLowerEdge: (place) =>
        void map.current
          ?.getMapBoundaries()
          .then((bounds) =>
            map.current?.fitToCoordinates(cornersAbove(os, place, bounds), { animated: true }),
          )
          // This fails when the map has been unmounted meanwhile.
          .catch(() => undefined),
    }),
    [places, hasSize],
  )
  const region = centre && { ...centre, ...closest }
  const camera = centre && cameraOn(centre)
  // Android moves to a region as soon as the map exists. If the map has no size by then, that ends the app.
  const view = isAndroid
    ? { initialCamera: camera ?? (initialRegion && cameraOver(initialRegion, windowSize())), camera }
    : { initialRegion: region ?? initialRegion, region }
  return (
    <SystemMap
      {...rest}
      {...view}
      ref={map}
      maxZoomLevel={isAndroid ? CLOSEST_ZOOM : undefined}
      // Android loses a padding that it is given before the map has a size.
      mapPadding={isReady ? edgePadding(os, margins) : undefined}
      onLayout={({ nativeEvent: { layout } }) => setHasSize(layout.width > 0 && layout.height > 0)}
      onMapReady={() => setTimesMade((times) => times + 1)}
      onPress={({ nativeEvent }) => {
        if (isGroundPress(nativeEvent.action)) onPress()
      }}
      onMarkerPress={({ nativeEvent }) => onMarkerPress(nativeEvent.coordinate)}
    >
      {/* Android loses track of a marker when another is inserted before it, so a changed list is remounted. */}
      <PlacesContext key={keysOf(children)} value={places}>
        {children}
      </PlacesContext>
    </SystemMap>
  )
}

export function MapMarker(props: MapMarkerProps) {
  const { place, callout, calloutTestID, onPress, onPressCallout, ...marker } = props
  const places = use(PlacesContext)
  const pin = useRef<SystemMarker>(null)
  const { identifier } = marker
  useEffect(() => {
    places.set(identifier, place)
    return () => void places.delete(identifier)
  }, [places, identifier, place])
  const press = () => {
    // The pin's name or callout has opened, and would cover other pins.
    pin.current?.hideCallout()
    onPress?.()
  }
  return (
    <Marker
      {...marker}
      ref={pin}
      // VoiceOver may select a pin without touching it. Android does not report it if the same pin is selected again.
      {...(onPress && { [isAndroid ? 'onPress' : 'onSelect']: press })}
      // Screen readers know a marker by this title alone. Without a callout of ours it would open in a bubble.
      title={callout ? marker.accessibilityLabel : undefined}
      coordinate={place}
      calloutAnchor={{ x: 0.5, y: -0.5 }}
    >
      {marker.children}
      {/* An iPhone would move the map to make room for the callout. Android cannot take a callout away from a pin. */}
      {callout && (isAndroid || !onPress) && (
        // Android draws a callout as a picture, which can only be pressed as a whole.
        <Callout tooltip testID={calloutTestID} onPress={isAndroid ? onPressCallout : undefined}>
          {callout}
        </Callout>
      )}
    </Marker>
  )
}

/** Wraps a callout's button. On Android the button gets no presses of its own. */
export const CalloutButton = ({ testID, onPress, children }: CalloutButtonProps) =>
  isAndroid ? (
    <View testID={testID}>{children()}</View>
  ) : (
    <CalloutSubview testID={testID} onPress={onPress}>
      {children()}
    </CalloutSubview>
  )
