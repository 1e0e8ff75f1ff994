import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import {
  getCurrentRouteName,
  getCurrentStateForTab,
  getRootState,
  getSelectedMainTab,
  navigate,
  navigationRef,
} from './navigationService'

const Stack = createNativeStackNavigator()
const Tab = createBottomTabNavigator()
const Empty = () => null
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Home" component={Empty} />
    <Tab.Screen name="Basket" component={Empty} />
  </Tab.Navigator>
)

it('answers with nothing, and forgets where to go, until the container is there', () => {
  navigate('UpdateEncourager')
  expect([getCurrentRouteName(), getRootState(), getSelectedMainTab()]).toEqual([
    undefined,
    undefined,
    undefined,
  ])
  expect(getCurrentStateForTab('Home')).toEqual({ routes: [] })
  expect(getCurrentStateForTab('Home')).not.toBe(getCurrentStateForTab('Home'))
})

it('goes to a route, back to it where it is open, and to a tab from above the tabs', () => {
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <Stack.Navigator>
        <Stack.Screen name="MainTabs" component={Tabs} />
        <Stack.Screen name="StoreLocator" component={Empty} />
        <Stack.Screen name="UpdateEncourager" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const open = () => getRootState()?.routes.map(({ name }) => name)
  expect([getCurrentRouteName(), getSelectedMainTab()]).toEqual(['Home', 'Home'])

  act(() => navigate('StoreLocator'))
  act(() => navigate('UpdateEncourager', null))
  expect(navigationRef.getCurrentRoute()?.params).toEqual({})
  act(() => navigate('StoreLocator', { isModal: true }))
  expect(open()).toEqual(['MainTabs', 'StoreLocator'])

  act(() => navigate('Basket'))
  expect([open(), getSelectedMainTab()]).toEqual([['MainTabs'], 'Basket'])
})
