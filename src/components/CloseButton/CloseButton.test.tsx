/*
 * Presses the close button inside a small navigation stack and checks what ran, in which order and
 * on which route.
 */
import { act, screen, userEvent } from '@testing-library/react-native'
import { getCurrentRouteName, navigate } from '@/navigation/service/navigationService'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { CloseButton } from './CloseButton'

// The own handler does not navigate, so `onClose` still sees Reviews. Without one, going back
// comes first and `onClose` sees Home:Home.
it.each([
  ['runs its own handler', true, ['own way from Reviews', 'closed on Reviews']],
  ['goes back without a handler', false, ['closed on Home:Home']],
])('%s, and then reports that it has closed', async (_, hasOwnWay, expected) => {
  const calls: string[] = []
  const onPress = () => calls.push(`own way from ${getCurrentRouteName()}`)
  // An undefined `onPress` makes the button fall back to its default.
  const Reviews = () => (
    <CloseButton
      onPress={hasOwnWay ? onPress : undefined}
      onClose={() => calls.push(`closed on ${getCurrentRouteName()}`)}
    />
  )
  renderApp(stackOf({ 'Home:Home': null, Reviews: Reviews }))
  act(() => navigate('Reviews', { productData: {} as never }))
  await userEvent.press(screen.getByLabelText('Close'))
  expect(calls).toEqual(expected)
})
