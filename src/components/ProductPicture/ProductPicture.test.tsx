/*
 * Checks that a failed load lays a bag over the picture and that a later successful load takes it
 * away again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ProductPicture } from './ProductPicture'

it('shows a bag in place of a picture until it has loaded after all', () => {
  const soap = { uri: 'https://example.com/soap.png' }
  render(<ProductPicture source={soap} imageTestID="soap" style={{}} />)
  const bag = () => screen.queryByTestId('soap-missing')
  expect(bag()).toBeNull()
  fireEvent(screen.getByTestId('soap'), 'error', { nativeEvent: { error: 'No network' } })
  expect(bag()).toBeOnTheScreen()
  // The same address loads this time, so only the load event can have cleared the remembered
  // failure.
  fireEvent(screen.getByTestId('soap'), 'load', { nativeEvent: {} })
  expect(bag()).toBeNull()
})
