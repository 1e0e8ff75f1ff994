/*
 * Tests how IsAuthenticated treats a guest inside real navigators: a root stack holding tabs, with
 * a stack in the account tab. The authentication context is supplied by hand and changed by
 * rerendering, from loading, to unanswered, to a settled guest. After each step the selected tab
 * shows whether the redirect has happened.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/Text/Text'
import {
  getCurrentStateForTab,
  getSelectedMainTab,
  navigationRef,
} from '@/navigation/service/navigationService'
import { AuthenticationContext, defaultContext } from '@/utils/authentication'
import { IsAuthenticated } from './IsAuthenticated'

const Root = createNativeStackNavigator()
const Tab = createBottomTabNavigator()
const Stack = createNativeStackNavigator()

/**
 * Used for both protected routes, so that the third case has two guards in the same stack.
 */
const Orders = () => (
  <IsAuthenticated>
    <Text>Orders</Text>
  </IsAuthenticated>
)
const Account = () => (
  <Stack.Navigator initialRouteName="Account:Orders">
    <Stack.Screen name="Account:Account">{() => <Text>Sign in</Text>}</Stack.Screen>
    <Stack.Screen name="Account:Orders" component={Orders} />
    <Stack.Screen name="Account:Order" component={Orders} />
  </Stack.Navigator>
)
const Tabs = () => (
  <Tab.Navigator initialRouteName="Account">
    <Tab.Screen name="Home">{() => <Text>Home</Text>}</Tab.Screen>
    <Tab.Screen name="Account" component={Account} />
  </Tab.Navigator>
)

// The stacks differ in what lies below the open screen, but all of them must end with the account
// page alone.
it.each([
  ['alone in its tab', ['Account:Orders']],
  ['above the account page', ['Account:Account', 'Account:Orders']],
  ['above another protected one', ['Account:Account', 'Account:Orders', 'Account:Order']],
])('sends guests to the home page once the sign-in was checked: a screen %s', (_, open) => {
  // Does nothing but count calls. The state changes solely through the values passed to show.
  const refreshAuth = jest.fn(async () => undefined)
  // No index is given, so React Navigation opens the last route of the stack. In the third case
  // that is Account:Order, with Account:Orders below it.
  const account = { name: 'Account', state: { routes: open.map((name) => ({ name })) } }
  const initialState = { routes: [{ name: 'MainTabs', state: { routes: [account] } }] }
  const show = (loading: boolean, isUnanswered = false) => (
    <AuthenticationContext value={{ ...defaultContext, refreshAuth, loading, isUnanswered }}>
      <NavigationContainer ref={navigationRef} initialState={initialState}>
        <Root.Navigator>
          <Root.Screen name="MainTabs" component={Tabs} />
        </Root.Navigator>
      </NavigationContainer>
    </AuthenticationContext>
  )
  const { rerender } = render(show(true))
  // One call even with two protected screens in the stack, because the request is tied to focus
  // and not to mounting.
  expect(refreshAuth).toHaveBeenCalledTimes(1)
  expect(screen.getAllByTestId('overlay-loader-animation')).not.toHaveLength(0)
  expect(getSelectedMainTab()).toBe('Account')

  // A shopper is signed in, but a network failure keeps their profile from loading.
  rerender(show(false, true))
  expect(getSelectedMainTab()).toBe('Account')
  // More than one guard may be mounted, each with its own error overlay, so every button found is
  // pressed. The count afterwards is therefore checked as more than one, not as an exact number.
  screen.getAllByText('Try again').forEach((button) => fireEvent.press(button))
  expect(refreshAuth.mock.calls.length).toBeGreaterThan(1)

  // Neither loading nor unanswered, and still no user: only this combination makes a guest.
  rerender(show(false))
  expect(getSelectedMainTab()).toBe('Home')
  // The protected screens are gone from the tab, so opening it again does not lead straight back
  // to the guard. In the first case the account page was not in the stack before.
  expect(getCurrentStateForTab('Account').routes.map(({ name }) => name)).toEqual(['Account:Account'])
})
