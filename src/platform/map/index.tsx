import {
  Children,
  createContext,
  isValidElement,
  use,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { View } from 'react-native'
import SystemMap, { Callout, CalloutSubview, Marker } from 'react-native-maps'
import { device } from '../device'
import type { Position } from '../geolocation/types'
import { cornersAbove, edgePadding, isGroundPress } from './systemRules'
import type { CalloutButtonProps, MapMarkerProps, MapViewProps } from './types'

const { os } = device
const isAndroid = os === 'android'

/** Smaller than any map shows. With 0, iOS would keep the extent that it has. */
const closest = { latitudeDelta: 1e-4, longitudeDelta: 1e-4 }

/** Half of a street, in degrees: about as closely as Android's map shows one marker. iOS would go on to its roof. */
const NEAR = 0.001

const cornersOf = ({ latitude, longitude }: Position): Position[] =>
  [-NEAR, NEAR].map((side) => ({ latitude: latitude + side, longitude: longitude + side }))

/** Where the markers of a map are, by their identifiers. */
const PlacesContext = createContext(new Map<string, Position>())

const keysOf = (children: MapViewProps['children']) =>
  Children.toArray(children)
    .map((child) => isValidElement(child) && child.key)
    .join()

/** The system's map. */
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
  const [isReady, setReady] = useState(false)
  const region = centre && { ...centre, ...closest }
  useImperativeHandle(
    ref,
    () => ({
      centreOn: (place) => map.current?.animateToRegion({ ...place, ...closest }, 0),
      fitTo(markerIds, around) {
        // To markers that are named instead, iOS fits the view without the room around them.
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
          // The map is gone.
          .catch(() => undefined),
    }),
    [places],
  )
  return (
    <SystemMap
      {...rest}
      ref={map}
      // Android prefers the initial region to one that it was given before it was ready.
      initialRegion={region ?? initialRegion}
      region={region}
      maxZoomLevel={isAndroid ? 18 : undefined}
      // Android hands a change of the padding to a map that may not be there yet, which ends the app.
      mapPadding={isReady ? edgePadding(os, margins) : undefined}
      onMapReady={() => {
        setReady(true)
        onReady()
      }}
      onPress={({ nativeEvent }) => {
        if (isGroundPress(nativeEvent.action)) onPress()
      }}
      onMarkerPress={({ nativeEvent }) => onMarkerPress(nativeEvent.coordinate)}
    >
      {/* Android loses track of a marker when another is put in before it, so a changed list is made anew. */}
      <PlacesContext key={keysOf(children)} value={places}>
        {children}
      </PlacesContext>
    </SystemMap>
  )
}

export function MapMarker({ place, callout, calloutTestID, onPressCallout, ...marker }: MapMarkerProps) {
  const places = use(PlacesContext)
  const { identifier } = marker
  useEffect(() => {
    places.set(identifier, place)
    return () => void places.delete(identifier)
  }, [places, identifier, place])
  return (
    <Marker {...marker} coordinate={place} calloutAnchor={{ x: 0.5, y: -0.5 }}>
      {marker.children}
      {callout && (
        // Android draws a callout as a picture, which can only be pressed as a whole.
        <Callout tooltip testID={calloutTestID} onPress={isAndroid ? onPressCallout : undefined}>
          {callout}
        </Callout>
      )}
    </Marker>
  )
}

/** Around a callout's button, which gets no presses of its own here. */
export const CalloutButton = ({ testID, onPress, children }: CalloutButtonProps) =>
  isAndroid ? (
    <View testID={testID}>{children()}</View>
  ) : (
    <CalloutSubview testID={testID} onPress={onPress}>
      {children()}
    </CalloutSubview>
  )
