import { fireEvent, render, screen } from '@testing-library/react-native'
import { MapMarker, MapView } from '.'

it('hears of presses on the ground alone, though the library also reports those on markers', async () => {
  const onPress = jest.fn()
  const margins = { top: 0, right: 0, bottom: 0, left: 0 }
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
  const margins = { top: 0, right: 0, bottom: 0, left: 0 }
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
