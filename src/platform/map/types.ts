import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Position } from '../geolocation/types'

/** Middle and extent, in degrees. */
export type Region = Position & { latitudeDelta: number; longitudeDelta: number }
export type Margins = { top: number; right: number; bottom: number; left: number }

export type MapHandle = {
  /** Shows the place at once, as a new `centre` is shown. */
  centreOn(place: Position): void
  /** Shows all of these markers, and so much around them. */
  fitTo(markerIds: string[], around: Margins): void
  /** Moves the map until the place is at its lower edge: a callout then has room above it. */
  bringToLowerEdge(place: Position): void
}

export type MapViewProps = {
  ref?: Ref<MapHandle>
  initialRegion?: Region
  /** Shown as closely as the map can; only another place moves the map. */
  centre?: Position
  /** What others cover of the map, at each edge. */
  margins: Margins
  showsUserLocation?: boolean
  accessibilityLabel: string
  testID?: string
  style?: StyleProp<ViewStyle>
  /** Android tells it again after another screen has covered the map, and has then gone back to `centre`. */
  onReady(): void
  /** The ground was pressed. */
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
  /** What the button in the callout does. */
  onPressCallout?: () => void
}

export type CalloutButtonProps = {
  testID?: string
  /** What the button in the callout does. */
  onPress?: () => void
  /** Draws the button, with what it has to do itself. */
  children(onPress?: () => void): ReactNode
}
