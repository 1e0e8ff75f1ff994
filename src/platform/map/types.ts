import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Position } from '../geolocation/types'

/** A centre and an extent, both in degrees. */
export type Region = Position & { latitudeDelta: number; longitudeDelta: number }
export type Margins = { top: number; right: number; bottom: number; left: number }

export type MapHandle = {
  /** Centres the map on the place without animation, as a new `centre` does. */
  centreOn(place: Position): void
  /** Fits the view to these markers, with the given margins around them. */
  fitTo(markerIds: string[], around: Margins): void
  /** Moves the map until the place is at its lower edge: a callout then has room above it. */
  bringToLowerEdge(place: Position): void
}

export type MapViewProps = {
  ref?: Ref<MapHandle>
  initialRegion?: Region
  /** The map zooms in on this place as far as it can. It moves again only when the place changes. */
  centre?: Position
  /** How much of the map other views cover at each edge. */
  margins: Margins
  showsUserLocation?: boolean
  accessibilityLabel: string
  testID?: string
  style?: StyleProp<ViewStyle>
  /** Android calls this again after another screen has covered the map, and has then reset the map to `centre`. */
  onReady(): void
  /** Called when the map is pressed outside any marker or callout. */
  onPress(): void
  onMarkerPress(place: Position): void
  children?: ReactNode
}

export type MapMarkerProps = {
  identifier: string
  place: Position
  testID?: string
  accessibilityLabel?: string
  /** The pin. */
  children: ReactNode
  callout?: ReactNode
  calloutTestID?: string
  /** On phones this replaces the callout, which screen readers cannot read there. */
  onPress?: () => void
  /** Called when the button in the callout is pressed. */
  onPressCallout?: () => void
}

export type CalloutButtonProps = {
  testID?: string
  /** Called when the button is pressed. */
  onPress?: () => void
  /** Renders the button. It receives `onPress` only where it has to handle the press itself. */
  children(onPress?: () => void): ReactNode
}
