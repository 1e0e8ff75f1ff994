import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { useOnLeave } from '@/navigation/service/useOnLeave'
import { MapView } from '@/platform/map'
import type { MapHandle, Region } from '@/platform/map/types'
import { windowSize } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { useScreenReaderContext } from '@/utils/screenReader'
import { StoreMarker } from './StoreMarker'

type MapProps<Item> = {
  mapTestId?: string
  markerData?: Item[]
  /** Unique among the items. */
  markerIdExtractor?(item: Item): string
  /** Gives a `StoreMarker`, whose identifier is the item's id. */
  renderMarker?(item: Item): ReactNode
  initialRegion?: Region
  latitude?: number
  longitude?: number
  /** Each increment moves the map back to its centre and markers. */
  resetCount?: number
  showsUserLocation?: boolean
  /** Room that is left free at each edge. */
  markerMarginTop?: number
  markerMarginRight?: number
  markerMarginBottom?: number
  markerMarginLeft?: number
  /** Moves a marker that is pressed to the lower edge, so that its callout has room. */
  moveToMarker?: boolean
  style?: StyleProp<ViewStyle>
}

/** The fraction of the window that stays free above the markers, for a callout. */
const FREE_ABOVE = 0.195

/** A map that shows all of its markers. */
export function Map<Item>({
  markerData = [],
  markerIdExtractor,
  renderMarker,
  latitude,
  longitude,
  resetCount = 0,
  markerMarginTop: top = SPACING_OUTSIDE,
  markerMarginRight: right = SPACING_OUTSIDE,
  markerMarginBottom: bottom = SPACING_OUTSIDE,
  markerMarginLeft: left = SPACING_OUTSIDE,
  moveToMarker = true,
  ...props
}: MapProps<Item>) {
  const map = useRef<MapHandle>(null)
  const [timesReady, setTimesReady] = useState(0)
  const [timesRemade, setTimesRemade] = useState(0)
  const wasLeftEarly = useRef(false)
  const { isScreenReaderEnabled } = useScreenReaderContext()
  const centre = latitude === undefined || longitude === undefined ? undefined : { latitude, longitude }
  const markerIds = markerIdExtractor ? markerData.map(markerIdExtractor) : []

  const fitToMarkers = () => {
    if (!centre || !markerIds.length) return
    const above = moveToMarker ? FREE_ABOVE * windowSize().height : top
    map.current?.fitTo(markerIds, { top: above, right, bottom, left })
  }
  const fit = useEffectEvent(fitToMarkers)
  // The content is compared as text, so that a new but equal list does not undo the shopper's panning.
  const shown = JSON.stringify([latitude, longitude, markerIds])
  useEffect(() => {
    if (!timesReady) return
    const timer = setTimeout(() => fit(), 0)
    return () => clearTimeout(timer)
  }, [timesReady, shown, right, bottom, left])

  const reset = useEffectEvent(() => {
    if (!timesReady || !centre) return
    map.current?.centreOn(centre)
    fitToMarkers()
  })
  useEffect(() => {
    if (resetCount) reset()
  }, [resetCount])

  // Android never shows the markers of a map that was covered before it was ready. It needs a new map on return.
  useOnLeave(() => {
    wasLeftEarly.current = !timesReady
  })
  useOnFocus(() => {
    if (!wasLeftEarly.current) return
    wasLeftEarly.current = false
    setTimesReady(0)
    setTimesRemade((times) => times + 1)
  })

  return (
    <MapView
      key={timesRemade}
      ref={map}
      testID={props.mapTestId}
      accessibilityLabel={translateTemplate`Map`}
      style={props.style}
      initialRegion={props.initialRegion}
      centre={centre}
      showsUserLocation={props.showsUserLocation}
      margins={{ top, right, bottom, left }}
      onReady={() => setTimesReady((times) => times + 1)}
      onPress={() => {
        Keyboard.dismiss()
        fitToMarkers()
      }}
      onMarkerPress={(place) => {
        // The keyboard would cover the callout.
        Keyboard.dismiss()
        // Screen readers open no callout, and reach only the pins that are in view.
        if (moveToMarker && !isScreenReaderEnabled) map.current?.bringToLowerEdge(place)
      }}
    >
      {renderMarker && markerData.map(renderMarker)}
    </MapView>
  )
}
Map.StoreMarker = StoreMarker
