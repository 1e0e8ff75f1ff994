import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, screen, userEvent } from '@testing-library/react-native'
import { getCurrentRouteName, navigate, navigationRef } from '@/navigation/service/navigationService'
import { renderApp } from '@/testing/renderApp'
import { CloseButton } from './CloseButton'

const Stack = createNativeStackNavigator()
const Beneath = () => null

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
  renderApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home:Home" component={Beneath} />
        <Stack.Screen name="Reviews" component={Reviews} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  act(() => navigate('Reviews', { productData: {} as never }))
  await userEvent.press(screen.getByLabelText('Close'))
  expect(calls).toEqual(expected)
})
