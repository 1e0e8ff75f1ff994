/*
 * Nests one stack in another and checks that a hook called in the inner screen turns off the swipe
 * of the outer one.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { render, screen } from '@testing-library/react-native'
import { useNoWayBack } from './useNoWayBack'

const Root = createNativeStackNavigator()
const Flow = createNativeStackNavigator()

function End() {
  useNoWayBack()
  return null
}
const FlowStack = () => (
  <Flow.Navigator>
    <Flow.Screen name="End" component={End} />
  </Flow.Navigator>
)

it('does not let a swipe close a flow from its last screen', () => {
  render(
    <NavigationContainer>
      <Root.Navigator>
        <Root.Screen name="Flow" component={FlowStack} />
      </Root.Navigator>
    </NavigationContainer>,
  )
  // The outer stack's native screen comes before the one nested in it, so the first match is the
  // one that holds the whole flow.
  const [flow] = screen.UNSAFE_getAllByType('RNSScreen' as never)
  expect(flow?.props).toMatchObject({ gestureEnabled: false })
})
