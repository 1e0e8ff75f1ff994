/*
 * Draws one store as a pin on the map, with the card that belongs to it. The marker takes the
 * identifier, position and test id for the pin and hands the remaining props on to the card, which
 * shows a title, status and hours for whatever it is given. Two routes lead to
 * `onRequestMoreInformation`: through the callout, or, while a screen reader is on, by a press on
 * the pin itself.
 */
import { View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { LocationPinIcon } from '@/components/icons/LocationPinIcon'
import { OpeningTimes } from '@/components/OpeningTimes/OpeningTimes'
import { Text } from '@/components/Text/Text'
import { useNow } from '@/hooks/useNow'
import type { Position } from '@/platform/geolocation/types'
import { CalloutButton, MapMarker } from '@/platform/map'
import { usePageWidth } from '@/platform/size'
import { dateUtils } from '@/regional/dates'
import { translateTemplate } from '@/regional/translation'
import { getFriendlyOpenStatus, type WeekHours } from '@/stores/openingTimes'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useScreenReaderContext } from '@/utils/screenReader'

type StoreMarkerProps = {
  /** Its id among the map's markers. */
  identifier: string
  coordinates: Position
  /**
   * Without a name the card has no title, and the pin is read out under a general label.
   */
  name?: string
  /**
   * Without hours the card leaves out both the status line and the table.
   */
  openingTimes?: WeekHours
  markerTestId?: string
  onRequestMoreInformation?: () => void
  /**
   * Leaves the pin without a card. With a screen reader on, a press on the pin still calls
   * `onRequestMoreInformation`.
   */
  disableCallout?: boolean
}

/** On a tablet a card across the page would hide the map, and put the hours far from their days. */
const MAX_CALLOUT_WIDTH = 600

/**
 * The card itself has no horizontal padding: the texts and the footer bring their own, so
 * `OpeningTimes` gets the full width.
 */
const sheet = createStyles({
  card: {
    backgroundColor: Colours.BACKGROUND_TRANSLUCENT_2,
    borderRadius: BorderRadius.MEDIUM,
    paddingVertical: Spacing.S,
  },
  // This aligns the text with the days, which have a marker before them.
  text: { paddingHorizontal: SPACING_OUTSIDE + 3 },
  footer: { paddingHorizontal: SPACING_OUTSIDE, paddingTop: Spacing.S },
})

function StoreCallout({
  name,
  openingTimes,
  onRequestMoreInformation,
}: Pick<StoreMarkerProps, 'name' | 'openingTimes' | 'onRequestMoreInformation'>) {
  const styles = useStyles(sheet)
  // A page 400 wide gives a card of 360, and one 800 wide gives 600 instead of 720.
  const width = Math.min(0.9 * usePageWidth(), MAX_CALLOUT_WIDTH)
  // One reading of the clock serves both the status and `today`, so the two cannot disagree around
  // midnight.
  const now = useNow()
  return (
    <View testID="map-store-callout-container" style={[styles.card, { width }]}>
      {name && (
        <Text textTestId="map-store-callout-title" fontStyle={FontStyle.HEADING_TWO} style={styles.text}>
          {name}
        </Text>
      )}
      {openingTimes && (
        <>
          <Text textTestId="map-store-callout-open-summary" fontStyle={FontStyle.LARGE} style={styles.text}>
            {getFriendlyOpenStatus(openingTimes, now)}
          </Text>
          <OpeningTimes isCompact times={openingTimes} today={dateUtils.getDayIdentifier(now)} />
        </>
      )}
      <CalloutButton testID="callout-more-info-button-container" onPress={onRequestMoreInformation}>
        {(onPress) => (
          <View style={styles.footer}>
            <Button
              touchableTestId="callout-more-info-button"
              textTestId="callout-more-info-button-text"
              text={translateTemplate`More information`}
              accessibilityLabel={translateTemplate`Show more information about this store`}
              accessibilityHint={translateTemplate`Tap to show more information about this store`}
              onPress={onPress}
            />
          </View>
        )}
      </CalloutButton>
    </View>
  )
}

/** A store's pin. A press shows the store's opening times, or its page while a screen reader is on. */
export function StoreMarker({
  identifier,
  coordinates,
  markerTestId,
  disableCallout = false,
  ...store
}: StoreMarkerProps) {
  // The icon takes its colour as a prop and not from a style sheet, so the colour is resolved
  // here.
  const interactive = useColour(Colours.INTERACTIVE)
  const { isScreenReaderEnabled } = useScreenReaderContext()
  return (
    <MapMarker
      identifier={identifier}
      place={coordinates}
      testID={markerTestId}
      accessibilityLabel={store.name || translateTemplate`Store information`}
      calloutTestID="map-store-callout"
      callout={!disableCallout && <StoreCallout {...store} />}
      onPress={isScreenReaderEnabled ? store.onRequestMoreInformation : undefined}
      onPressCallout={store.onRequestMoreInformation}
    >
      <LocationPinIcon filled size={40} color={interactive} />
    </MapMarker>
  )
}
