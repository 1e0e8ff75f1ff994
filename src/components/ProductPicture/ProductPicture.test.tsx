import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ProductPicture } from './ProductPicture'

it('asks again for a picture that failed, and shows it once it is there', () => {
  jest.useFakeTimers()
  const soap = { uri: 'https://example.com/soap.png' }
  render(<ProductPicture source={soap} imageTestID="soap" style={{}} />)
  fireEvent(screen.getByTestId('soap'), 'error', { nativeEvent: { error: 'No network' } })
  expect(screen.queryByTestId('soap-wrapper')).toBeNull()

  act(() => jest.advanceTimersByTime(5_000))
  fireEvent(screen.getByTestId('soap-retry'), 'error', { nativeEvent: { error: 'No network' } })
  act(() => jest.advanceTimersByTime(20_000))
  fireEvent(screen.getByTestId('soap-retry'), 'load', { nativeEvent: {} })
  expect(screen.getByTestId('soap-wrapper')).toBeOnTheScreen()
})
