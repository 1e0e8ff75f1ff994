/*
 * Builds the page of one store from two sources: the details queried by id, and what the route's
 * params already hold. Address, hours and place are taken from the details first and from the
 * params otherwise, so the page has something to show while the query runs or after it has failed.
 * The overlay reports loading or failure only when neither source gives enough. The derived
 * address and place feed the text, the map and the directions alike, and a call asks for the
 * details again if they are missing.
 */
import { ScrollView, View } from 'react-native'
import { trackTapCall, trackTapGetDirections } from '@/analytics/tracking/stores'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import { Button } from '@/components/Button/Button'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { OpeningTimes } from '@/components/OpeningTimes/OpeningTimes'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'
import { SheetButtonGroup } from '@/components/SheetButtonGroup/SheetButtonGroup'
import { Text } from '@/components/Text/Text'
import { useNow } from '@/hooks/useNow'
import { openLink } from '@/navigation/service/openLink'
import type { RouteParams } from '@/navigation/service/routeParams'
import { directionsTo } from '@/platform/directions'
import type { Position } from '@/platform/geolocation/types'
import { usePageWidth, useWindowSize } from '@/platform/size'
import { dateUtils } from '@/regional/dates'
import { translateTemplate } from '@/regional/translation'
import { Map } from '@/smart-components/Map/Map'
import { getCurrentOrNextOpenTime, getFriendlyOpenStatus } from '@/stores/openingTimes'
import { constructAddressString, placeOf } from '@/stores/storeInformation'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { GetStoreInformationDocument, useGetStoreInformationQuery } from './GetStoreInformation.generated'

/**
 * Every param is optional, so the component supplies its own defaults and has to work without an
 * id.
 */
type StoreInformationProps = { route: { params?: Partial<RouteParams['StoreInformation']> } }

const fill = { flex: 1 }
const inset = { paddingHorizontal: SPACING_OUTSIDE, paddingVertical: Spacing.S }

/** A store whose details could not be read still has its place on the map. */
function showTheWay(address: string, place: Position | undefined) {
  // For example "51.75,-1.26" for latitude 51.75 and longitude -1.26, or undefined without a
  // place.
  const coordinates = place && `${place.latitude},${place.longitude}`
  // An address is preferred to coordinates and gets the shop's name in front. A blank address
  // counts as none, because the name alone would not lead to this particular store.
  const destination = address.trim() ? `Fernhall, ${address}` : coordinates
  // With neither an address nor a place, nothing is opened and no tap is tracked.
  if (!destination) return
  trackTapGetDirections()
  void openLink(directionsTo(destination))
}

/** One store: where it is, when it is open, and how to reach it. */
export function StoreInformation({ route }: StoreInformationProps) {
  const { storeId = '', storeName = '', storeAddress, optimistic } = route.params ?? {}
  // `skip` comes after the spread, so nothing in the spread can override it. Without an id no
  // request is sent on mounting, and the page relies on the params.
  const { data, loading, refetch } = useGetStoreInformationQuery({
    ...askAgainIfNull(GetStoreInformationDocument, { storeId }),
    skip: !storeId,
  })
  // One moment serves the check of the hours, the status text and the marked day, so they cannot
  // disagree within a render.
  const now = useNow()
  // The map takes at most half of the window, so that there is room to scroll the page.
  const mapHeight = Math.min(usePageWidth() / 1.8, useWindowSize().height / 2)

  // Null if the backend knows nothing of the store and undefined while there is no answer; both
  // let the fallbacks below take over.
  const answer = data?.storeInformation
  // The params may hold the address as a record or as finished text. A record from either source
  // goes first, and the text is the last resort.
  const addressRecord = answer?.address ?? optimistic?.address
  const address = addressRecord ? constructAddressString(addressRecord) : (storeAddress ?? '')
  // In a list of stores, a week without hours can mean "never open" or "unknown", so such a week is ignored.
  const knownHours = getCurrentOrNextOpenTime(optimistic?.weeklyOpening, now) && optimistic?.weeklyOpening
  // A week from the details is used even if it has no hours. Only the week from the params has to
  // pass the check above.
  const weeklyOpening = answer?.weeklyOpening ?? knownHours
  // Each source is tried as a whole, so a latitude from one is never paired with a longitude from
  // the other.
  const place = placeOf(answer ?? {}) ?? placeOf(optimistic ?? {})
  // Both ids are tried before either name. The value serves as the marker's identifier and as its
  // React key, and the empty string at the end keeps it a string in every case.
  const markerId = answer?.id ?? optimistic?.id ?? answer?.name ?? optimistic?.name ?? ''
  // A store name alone does not count as knowledge, since it gives neither a place nor hours. In
  // this state both overlay flags are true while the query runs, and just `hasFailed` remains once
  // it ends without an answer.
  const isUnknown = !answer && !optimistic && !storeAddress
  // Before the details are there, an id is enough to offer the call, because `call` can still
  // fetch the number. Once they have arrived, a store without a telephone loses the button.
  const canBeCalled = Boolean(answer ? answer.contact?.phone : storeId)

  const notifyFailure = useNotifyFailure()
  const call = async () => {
    trackTapCall()
    // Only the store's details name its number, so they are read again if they are missing.
    const store = answer ?? (await refetch().catch(() => undefined))?.data?.storeInformation
    // This is also empty when the second request failed, since its rejection was turned into
    // undefined. The shopper then gets a notice instead of a press without any effect.
    const phone = store?.contact?.phone
    if (phone) void openLink(`tel:${phone}`)
    else notifyFailure()
  }

  // The buttons stand outside the scroll view and so stay in place while the page scrolls. The
  // heading for the opening times remains even if the week is unknown, whereas the map is left out
  // without a place. The map takes a list of markers, which here holds just this store.
  return (
    <Screen
      analyticsName={`Store Information - ${storeName} | ${storeId}`}
      screenTestId="store-information-screen"
    >
      <OverlayStatus
        loading={isUnknown && loading}
        hasFailed={isUnknown}
        onRetry={storeId ? refetch : undefined}
        errorTestId="store-information-error"
        loaderTestId="store-information-loader"
      >
        <ScrollView style={fill}>
          <View style={formColumn}>
            <View style={inset}>
              <Text textTestId="store-information-address-label" fontStyle={FontStyle.MEDIUM}>
                {address}
              </Text>
            </View>
            <View style={inset}>
              <Text
                textTestId="store-information-opening-times-title-label"
                fontStyle={FontStyle.HEADING_THREE}
                accessibilityRole="header"
              >
                {translateTemplate`Opening times`}
              </Text>
              {weeklyOpening && (
                <Text textTestId="store-information-open-status-label" fontStyle={FontStyle.LARGE}>
                  {getFriendlyOpenStatus(weeklyOpening, now)}
                </Text>
              )}
            </View>
            {weeklyOpening && <OpeningTimes times={weeklyOpening} today={dateUtils.getDayIdentifier(now)} />}
          </View>
          {place && (
            <Map
              mapTestId="store-information-map"
              style={{ marginTop: Spacing.M, width: '100%', height: mapHeight }}
              latitude={place.latitude}
              longitude={place.longitude}
              markerData={[markerId]}
              markerIdExtractor={(id) => id}
              moveToMarker={false}
              renderMarker={(id) => (
                <Map.StoreMarker
                  key={id}
                  markerTestId="store-information-map-store-marker"
                  identifier={id}
                  coordinates={place}
                  name={answer?.name ?? storeName}
                  disableCallout
                />
              )}
            />
          )}
        </ScrollView>
        <SheetButtonGroup boxShadow>
          {canBeCalled && (
            <Button
              touchableTestId="store-information-call-store-touchable"
              textTestId="store-information-call-store-touchable-text"
              text={translateTemplate`Call`}
              accessibilityLabel={translateTemplate`Call this store`}
              accessibilityHint={translateTemplate`Tap to call this store`}
              onPress={() => void call()}
            />
          )}
          <Button
            type="primary"
            touchableTestId="store-information-get-directions-touchable"
            textTestId="store-information-get-directions-touchable-text"
            text={translateTemplate`Get directions`}
            accessibilityLabel={translateTemplate`Get directions to this store`}
            accessibilityHint={translateTemplate`Tap to get directions to this store`}
            onPress={() => showTheWay(address, place)}
          />
        </SheetButtonGroup>
      </OverlayStatus>
    </Screen>
  )
}
