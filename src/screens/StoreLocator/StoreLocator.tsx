/*
 * Lays a search for towns over a map and keeps the one point around which the map looks for
 * stores. The point comes from the device's position or from a chosen town, and a position that
 * arrives late does not replace a point already set. The map also receives a counter for repeated
 * choices and the height that the search covers. It hands back a store the shopper wants to know
 * more about, and that store's page is opened.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { AboveKeyboard } from '@/components/AboveKeyboard/AboveKeyboard'
import { Screen } from '@/components/Screen/Screen'
import { getCurrentLocationIfAvailable } from '@/hooks/useCurrentLocation'
import { push } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import type { Position } from '@/platform/geolocation/types'
import { LocalitySearch } from '@/smart-components/LocalitySearch/LocalitySearch'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { logError } from '@/utils/log'
import type { StoreLocation } from './storesOnMap'
import { StoreLocatorMap } from './StoreLocatorMap'

/**
 * The search is rendered before the map, so without `zIndex` the map would be drawn over it.
 * `elevation` gives the shadow on Android, and the other shadow values give it on iOS.
 */
const sheet = createStyles({
  map: { flex: 1 },
  search: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    // The list of towns scrolls when it does not fit.
    maxHeight: '100%',
    backgroundColor: Colours.BACKGROUND,
    shadowColor: Colours.DARK,
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.34,
    shadowRadius: 6.27,
    elevation: 10,
  },
  towns: {
    paddingHorizontal: SPACING_OUTSIDE,
    // Leaves room for the field's focus ring.
    paddingTop: Spacing.XS,
    paddingBottom: Spacing.M,
  },
})

/**
 * The whole store goes along as `optimistic`, so that the next page can show its details before
 * its own request is answered. A missing name becomes an empty string.
 */
const openStore = (store: StoreLocation) =>
  push(MainStackScreens.STORE_INFORMATION, {
    storeId: store.id,
    storeName: store.name ?? '',
    optimistic: store,
  })

/** Stores around the shopper, or around a town or postcode. */
export function StoreLocator() {
  const styles = useStyles(sheet)
  // Undefined until a position or a town is known. Spreading it into the map then passes no
  // coordinates at all.
  const [point, setPoint] = useState<Position>()
  const [repeatedSearches, setRepeatedSearches] = useState(0)
  // The height is measured once, so that suggestions opening below the field move nothing.
  const [searchHeight, setSearchHeight] = useState(0)

  // Choosing the same town again would pass the map the same two numbers, and nothing would change
  // for it. The counter goes up instead, for example from 0 to 1, while any other place simply
  // becomes the new point.
  const searchTown = (latitude: number, longitude: number) => {
    if (point?.latitude === latitude && point.longitude === longitude)
      setRepeatedSearches((count) => count + 1)
    else setPoint({ latitude, longitude })
  }
  // An effect event sees the point of the latest render. The effect below runs only on mounting,
  // so a plain function called from it would still see the first, undefined point.
  const begin = useEffectEvent((here: Position) => {
    // The position may arrive seconds after the shopper has chosen a town.
    if (!point) setPoint(here)
  })
  useEffect(() => {
    // Cleared by the cleanup, so that a position arriving after the page has closed is ignored.
    let isOpen = true
    getCurrentLocationIfAvailable().then(
      (here) => {
        // A missing position is no failure: the map just stays without a point until a town is
        // chosen. A real failure is only logged.
        if (here && isOpen) begin(here)
      },
      (failure: Error) =>
        logError({ scope: 'Stores', message: 'The position could not be read', error: failure }),
    )
    return () => void (isOpen = false)
  }, [])

  // `held ||` keeps the first height that is not zero: after 0, 80 and 300 it is still 80. With
  // "handled", a tap on a town counts at once, where the default would spend the first tap on
  // closing the keyboard.
  return (
    <Screen analyticsName="Store Locator" screenTestId="store-locator-screen" edgeToEdge sideToSide>
      <AboveKeyboard>
        {/* The search comes first, so that the keyboard reaches it before the map. */}
        <SafeAreaView
          edges={['left', 'right']}
          style={styles.search}
          onLayout={({ nativeEvent }) => setSearchHeight((held) => held || nativeEvent.layout.height)}
        >
          <ScrollView
            keyboardShouldPersistTaps="handled"
            alwaysBounceVertical={false}
            contentContainerStyle={styles.towns}
          >
            <LocalitySearch onSelect={searchTown} />
          </ScrollView>
        </SafeAreaView>
        <View style={styles.map}>
          <StoreLocatorMap
            {...point}
            repeatedSearches={repeatedSearches}
            markerMarginTop={searchHeight}
            onRequestMoreInformation={openStore}
          />
        </View>
      </AboveKeyboard>
    </Screen>
  )
}
