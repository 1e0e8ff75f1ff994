/*
 * Checks that the padding under the content covers the part of the area hidden by the keyboard,
 * including the offset that a header adds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Keyboard, View } from 'react-native'
import { everyView } from '@/testing/everyView'
import { AboveKeyboard } from './AboveKeyboard'

it('keeps the content above the keyboard, whatever the height of the header', async () => {
  // Reports the frame 130 from the top of the window, as if a header that high were above it.
  jest.spyOn(everyView, 'measureInWindow').mockImplementation((tell) => tell(0, 130, 390, 600))
  const listen = jest.spyOn(Keyboard, 'addListener')
  render(
    <AboveKeyboard>
      <View testID="content" />
    </AboveKeyboard>,
  )
  const area = screen.getByTestId('content').parent?.parent as typeof screen.root
  const laidOut = { persist: () => undefined, nativeEvent: { layout: { y: 0, height: 600 } } }
  // The root's layout event sets the offset, and the area's own gives the frame that the keyboard
  // is compared with.
  await act(async () => [screen.root, area].forEach((view) => fireEvent(view, 'layout', laidOut)))
  const keyboard = { endCoordinates: { screenX: 0, screenY: 500, width: 390, height: 344 } }
  await act(async () =>
    listen.mock.calls
      .filter(([event]) => event === 'keyboardWillShow')
      .forEach(([, show]) => show({ ...keyboard, duration: 0, easing: 'keyboard' })),
  )
  // The area ends at 130 + 600 = 730 in the window and the keyboard begins at 500, so 230 is
  // covered. Without the offset it would be 100.
  expect(area).toHaveStyle({ paddingBottom: 230 })
})
