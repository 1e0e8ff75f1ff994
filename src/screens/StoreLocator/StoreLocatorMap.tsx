/*
 * Shows a map with a marker for each store found around a searched point. The coordinates drive a
 * query, its answer passes through storesOnMap, and the resulting list goes to the map as markers
 * and to sayStoresFound as a count. If a point was searched but no store can be shown, a notice
 * covers loading, failure and an empty result, and its retry sends the query again.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalisation } from '@/regional/locales'
import { Map } from '@/smart-components/Map/Map'
import { sayStoresFound } from '@/stores/sayStoresFound'
import { SearchNotice } from './SearchNotice'
import { startingRegion } from './startingRegion'
import { storesOnMap, type StoreLocation } from './storesOnMap'
import { useGetStoreLocationsQuery } from './GetStoreLocations.generated'

type StoreLocatorMapProps = {
  latitude?: number
  longitude?: number
  /** Increases when the same point is chosen again, which makes the map return there and refetch its stores. */
  repeatedSearches?: number
  onRequestMoreInformation(store: StoreLocation): void
  markerMarginTop?: number
  markerMarginRight?: number
  markerMarginBottom?: number
  markerMarginLeft?: number
}

/** The stores around a point. */
export function StoreLocatorMap({
  latitude,
  longitude,
  repeatedSearches,
  onRequestMoreInformation,
  ...margins
}: StoreLocatorMapProps) {
  const { siteId } = useLocalisation().locales
  // The comparison is with undefined because 0 is a real coordinate: a truth test would ignore a
  // point on the equator or the Greenwich meridian.
  const isSearched = latitude !== undefined && longitude !== undefined
  const { data, loading, refetch } = useGetStoreLocationsQuery({
    variables: { latitude: latitude ?? 0, longitude: longitude ?? 0, limit: 10, page: 1 },
    skip: !isSearched,
    fetchPolicy: 'cache-and-network',
  })
  // As an effect event this uses the latest refetch without being a dependency, so a new function
  // from a render does not start another request.
  const askAgain = useEffectEvent(() => void refetch())
  useEffect(() => {
    if (repeatedSearches) askAgain()
  }, [repeatedSearches])
  const found = storesOnMap(data)
  // The effect below depends on this boolean and not on the count, so going from 0 to 8 stores is
  // announced, but a network answer that turns 8 cached stores into 10 is not.
  const hasFound = found.length > 0
  const tellFound = useEffectEvent(() => sayStoresFound(found.length))
  // The next town may have its stores at once, if it was searched before.
  useEffect(() => {
    if (hasFound) tellFound()
  }, [hasFound, latitude, longitude, repeatedSearches])
  return (
    <View style={StyleSheet.absoluteFill}>
      <Map
        {...margins}
        mapTestId="store-locator-map"
        style={StyleSheet.absoluteFill}
        showsUserLocation
        initialRegion={startingRegion(siteId)}
        latitude={latitude}
        longitude={longitude}
        resetCount={repeatedSearches}
        markerData={found}
        markerIdExtractor={({ store }) => store.id}
        renderMarker={({ store, place }) => (
          <Map.StoreMarker
            key={store.id}
            markerTestId={`store-locator-map-marker-${store.id}`}
            identifier={store.id}
            coordinates={place}
            name={store.name ?? undefined}
            openingTimes={store.weeklyOpening ?? undefined}
            onRequestMoreInformation={() => onRequestMoreInformation(store)}
          />
        )}
      />
      {isSearched && !found.length && (
        <SearchNotice isLoading={loading} hasFailed={!data?.storeLocations} onRetry={() => void refetch()} />
      )}
    </View>
  )
}
