import { fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Platform, View } from 'react-native'
import { Commands } from 'react-native-maps/src/specs/NativeComponentMapView'
import { Commands as MarkerCommands } from 'react-native-maps/src/specs/NativeComponentMarker'
import type { Position } from '../geolocation/types'
import { MapMarker, MapView } from '.'
import type { MapHandle } from './types'

const margins = { top: 0, right: 0, bottom: 0, left: 0 }

// On Android a move to bounds crashes a map without a size, and so would fail this test: see src/testing/nativeSide.tsx.
it('is ready once it has a size, and again after another screen has covered it', () => {
  const onReady = jest.fn()
  const props = {
    testID: 'map',
    accessibilityLabel: 'Map',
    margins,
    onPress: jest.fn(),
    onMarkerPress: jest.fn(),
  }
  const initialRegion = { latitude: 54, longitude: -3, latitudeDelta: 16, longitudeDelta: 14 }
  const mapOf = (centre?: Position) => (
    <MapView {...props} initialRegion={initialRegion} centre={centre} onReady={onReady} />
  )
  const layOut = (height: number) =>
    fireEvent(screen.getByTestId('map'), 'layout', { nativeEvent: { layout: { width: 390, height } } })
  render(mapOf())
  layOut(0)
  fireEvent(screen.getByTestId('map'), 'mapReady')
  screen.rerender(mapOf({ latitude: 51, longitude: 0 }))
  expect(onReady).not.toHaveBeenCalled()
  layOut(844)
  expect(onReady).toHaveBeenCalledTimes(1)
  fireEvent(screen.getByTestId('map'), 'mapReady')
  expect(onReady).toHaveBeenCalledTimes(2)
})

it('stays where it is while the keyboard leaves it no room, and is ready again when the room is back', () => {
  const handle = createRef<MapHandle>()
  const handlers = { onReady: jest.fn(), onPress: jest.fn(), onMarkerPress: jest.fn() }
  render(
    <MapView ref={handle} testID="map" accessibilityLabel="Map" margins={margins} {...handlers}>
      <MapMarker identifier="a" place={{ latitude: 51, longitude: 0 }}>
        {null}
      </MapMarker>
    </MapView>,
  )
  const layOut = (height: number) =>
    fireEvent(screen.getByTestId('map'), 'layout', { nativeEvent: { layout: { width: 640, height } } })
  fireEvent(screen.getByTestId('map'), 'mapReady')
  layOut(240)
  layOut(0)
  handle.current?.fitTo(['a'], margins)
  layOut(240)
  expect(handlers.onReady).toHaveBeenCalledTimes(2)
  handle.current?.fitTo(['a'], margins)
  expect(Commands.fitToCoordinates).toHaveBeenCalledTimes(1)
})

it('reports a press on the map only if it is not on a marker', async () => {
  const onPress = jest.fn()
  await render(
    <MapView
      testID="map"
      accessibilityLabel="Map"
      margins={margins}
      onReady={jest.fn()}
      onPress={onPress}
      onMarkerPress={jest.fn()}
    />,
  )
  const press = async (action: string) =>
    fireEvent(screen.getByTestId('map'), 'press', { nativeEvent: { action } })
  await press('marker-press')
  expect(onPress).not.toHaveBeenCalled()
  await press('press')
  expect(onPress).toHaveBeenCalledTimes(1)
})

it('makes all markers anew when their list changes, and only then', () => {
  const handlers = { onReady: jest.fn(), onPress: jest.fn(), onMarkerPress: jest.fn() }
  const mapOf = (...ids: string[]) => (
    <MapView testID="map" accessibilityLabel="Map" margins={margins} {...handlers}>
      {ids.map((id) => (
        <MapMarker key={id} identifier={id} testID={id} place={{ latitude: 51, longitude: 0 }}>
          {null}
        </MapMarker>
      ))}
    </MapView>
  )
  render(mapOf('b'))
  fireEvent(screen.getByTestId('map'), 'mapReady')
  const marker = screen.getByTestId('b')
  screen.rerender(mapOf('b'))
  expect(screen.getByTestId('b') === marker).toBe(true)
  screen.rerender(mapOf('a', 'b'))
  expect(screen.getByTestId('b') === marker).toBe(false)
})

it('names pins for screen readers, but not where the name would open in a bubble', () => {
  const handlers = { onReady: jest.fn(), onPress: jest.fn(), onMarkerPress: jest.fn() }
  const pin = { accessibilityLabel: 'Brighton', place: { latitude: 51, longitude: 0 }, children: null }
  render(
    <MapView testID="map" accessibilityLabel="Map" margins={margins} {...handlers}>
      <MapMarker {...pin} identifier="a" testID="with callout" callout={<View />} />
      <MapMarker {...pin} identifier="b" testID="without callout" />
    </MapView>,
  )
  fireEvent(screen.getByTestId('map'), 'mapReady')
  expect(screen.getByTestId('with callout').props.title).toBe('Brighton')
  expect(screen.getByTestId('without callout').props.title).toBeUndefined()
})

it('reports each press on a pin once, also on the pin that was pressed last', () => {
  const handlers = { onReady: jest.fn(), onPress: jest.fn(), onMarkerPress: jest.fn() }
  const onPress = jest.fn()
  render(
    <MapView testID="map" accessibilityLabel="Map" margins={margins} {...handlers}>
      <MapMarker identifier="a" testID="pin" place={{ latitude: 51, longitude: 0 }} onPress={onPress}>
        {null}
      </MapMarker>
    </MapView>,
  )
  fireEvent(screen.getByTestId('map'), 'mapReady')
  let isSelected = false
  // On Android a pin stays selected when its callout is hidden.
  jest.mocked(MarkerCommands.hideCallout).mockImplementation(() => {
    if (Platform.OS === 'ios') isSelected = false
  })
  for (const presses of [1, 2]) {
    const pin = screen.getByTestId('pin').props as { onPress?: () => void; onSelect?: () => void }
    pin.onPress?.()
    if (!isSelected) {
      isSelected = true
      pin.onSelect?.()
    }
    expect(onPress).toHaveBeenCalledTimes(presses)
  }
})
