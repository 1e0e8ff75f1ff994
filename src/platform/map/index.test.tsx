import { fireEvent, render, screen } from '@testing-library/react-native'
import { MapView } from '.'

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
