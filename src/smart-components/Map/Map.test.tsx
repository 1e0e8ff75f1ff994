/*
 * Tests how the map copes with being covered by another screen, and what selecting a store marker
 * does. The native map does not run here, so the tests send its ready, layout and select events
 * themselves. Markers appear only after the ready event, so that has to come before a test looks
 * for a pin.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { navigate, navigationRef } from '@/navigation/service/navigationService'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { ScreenReaderContext } from '@/utils/screenReader'
import { Map } from './Map'

const place = { latitude: 51, longitude: 0 }
const Stores = () => (
  <Map
    {...place}
    mapTestId="map"
    markerData={['a']}
    markerIdExtractor={(id) => id}
    renderMarker={(id) => <Map.StoreMarker key={id} markerTestId="pin" identifier={id} coordinates={place} />}
  />
)

// Android would show no markers in such a map, even if it became ready while it was covered.
it('is made anew on return if it was covered before it was ready, and only then', async () => {
  renderApp(stackOf({ StoreLocator: Stores, Storybook: null }))
  // While another screen covers the map it counts as hidden, and a plain query would not find it.
  const map = () => screen.getByTestId('map', { includeHiddenElements: true })
  const becomeReady = () => {
    fireEvent(map(), 'mapReady')
    fireEvent(map(), 'layout', { nativeEvent: { layout: { width: 390, height: 600 } } })
  }
  const leaveAndReturn = async (whileAway = () => {}) => {
    await act(async () => navigate('Storybook'))
    whileAway()
    await act(async () => navigationRef.goBack())
  }
  await screen.findByTestId('map')
  // The old map becomes ready while it is covered. The missing pin afterwards shows that a new map
  // has replaced it and is still waiting for its own events.
  await leaveAndReturn(becomeReady)
  expect(screen.queryByTestId('pin')).toBeNull()
  becomeReady()
  const pin = screen.getByTestId('pin')
  await leaveAndReturn()
  // The same element instance means that the map, now ready before it was covered, was kept.
  expect(screen.getByTestId('pin') === pin).toBe(true)
})

it.each([
  ['opens the store at once while a screen reader is on', true, 1, false],
  ['opens a callout otherwise', false, 0, true],
])('%s', (_, isScreenReaderEnabled, opened, hasCallout) => {
  const open = jest.fn()
  renderApp(
    <ScreenReaderContext value={{ isScreenReaderEnabled }}>
      <Map
        mapTestId="map"
        markerData={['a']}
        renderMarker={(id) => (
          <Map.StoreMarker
            key={id}
            markerTestId="pin"
            identifier={id}
            coordinates={place}
            onRequestMoreInformation={open}
          />
        )}
      />
    </ScreenReaderContext>,
  )
  fireEvent(screen.getByTestId('map'), 'mapReady')
  fireEvent(screen.getByTestId('pin'), 'select')
  // Without a screen reader the first selection only shows the callout, so the count stays 0.
  expect(open).toHaveBeenCalledTimes(opened)
  expect(Boolean(screen.queryByTestId('map-store-callout'))).toBe(hasCallout)
})
