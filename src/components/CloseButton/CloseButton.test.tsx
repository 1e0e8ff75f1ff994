import { act, screen, userEvent } from '@testing-library/react-native'
import { getCurrentRouteName, navigate } from '@/navigation/service/navigationService'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { CloseButton } from './CloseButton'

it.each([
  ['its own way', true, ['own way from Reviews', 'closed on Reviews']],
  ['back', false, ['closed on Home:Home']],
])('goes %s, and then says that it did', async (_, hasOwnWay, expected) => {
  const calls: string[] = []
  const onPress = () => calls.push(`own way from ${getCurrentRouteName()}`)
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
