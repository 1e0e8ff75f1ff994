import { useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import Map, { Callout, CalloutSubview, Marker } from 'react-native-maps'
import { device } from '../device'
import { cornersAbove, edgePadding, isGroundPress } from './systemRules'
import type { CalloutButtonProps, MapMarkerProps, MapViewProps } from './types'

const { os } = device
const isAndroid = os === 'android'

/** Smaller than any map shows. With 0, iOS would keep the extent that it has. */
const closest = { latitudeDelta: 1e-4, longitudeDelta: 1e-4 }

/** The system's map. */
export function MapView({ ref, centre, margins, onReady, onPress, onMarkerPress, ...rest }: MapViewProps) {
  const map = useRef<Map>(null)
  useImperativeHandle(
    ref,
    () => ({
      fitTo: (markerIds, around) =>
        map.current?.fitToSuppliedMarkers(markerIds, {
          edgePadding: edgePadding(os, around),
          animated: true,
        }),
      bringToLowerEdge: (place) =>
        void map.current
          ?.getMapBoundaries()
          .then((bounds) =>
            map.current?.fitToCoordinates(cornersAbove(os, place, bounds), { animated: true }),
          )
          // The map is gone.
          .catch(() => undefined),
    }),
    [],
  )
  return (
    <Map
      {...rest}
      ref={map}
      region={centre && { ...centre, ...closest }}
      maxZoomLevel={isAndroid ? 18 : undefined}
      mapPadding={edgePadding(os, margins)}
      onMapReady={onReady}
      onPress={({ nativeEvent }) => {
        if (isGroundPress(nativeEvent.action)) onPress()
      }}
      onMarkerPress={({ nativeEvent }) => onMarkerPress(nativeEvent.coordinate)}
    />
  )
}

export const MapMarker = ({ place, callout, calloutTestID, onPressCallout, ...marker }: MapMarkerProps) => (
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

/** Around a callout's button, which gets no presses of its own here. */
export const CalloutButton = ({ testID, onPress, children }: CalloutButtonProps) =>
  isAndroid ? (
    <View testID={testID}>{children()}</View>
  ) : (
    <CalloutSubview testID={testID} onPress={onPress}>
      {children()}
    </CalloutSubview>
  )
