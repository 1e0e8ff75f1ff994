/*
 * Checks when the header shows its back button and when a cancel button takes that place. The same
 * two-screen stack is put inside a tab or inside another stack, as the kind of parent decides
 * whether its first page has a way back. The tests move and read the route through the shared
 * navigationRef, so a container has to be rendered first.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Keyboard } from 'react-native'
import { getCurrentRouteName, navigationRef, push } from '@/navigation/service/navigationService'
import { SearchProvider } from '@/search/SearchProvider'
import { renderApp } from '@/testing/renderApp'
import { BrowseHeader } from './BrowseHeader'

const Stack = createNativeStackNavigator()
const Tab = createBottomTabNavigator()
const Empty = () => null

const BrowseStack = () => (
  <Stack.Navigator screenOptions={{ header: ({ route }) => <BrowseHeader route={route} /> }}>
    <Stack.Screen name="Browse:Listing" component={Empty} />
    <Stack.Screen name="Browse:Search" component={Empty} />
  </Stack.Navigator>
)
const InTab = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="Browse" component={BrowseStack} />
  </Tab.Navigator>
)
const InStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Browse" component={BrowseStack} />
  </Stack.Navigator>
)

const open = (Around: ComponentType) =>
  renderApp(
    <NavigationContainer ref={navigationRef}>
      <SearchProvider>
        <Around />
      </SearchProvider>
    </NavigationContainer>,
  )
const back = () => screen.queryByRole('button', { name: 'Go back' })

it('hides the back button only on the first page of a tab', () => {
  open(InTab)
  expect(back()).toBeNull()
  act(() => push('Browse:Search'))
  expect(back()).toBeOnTheScreen()
  // The first tree has to go, so that navigationRef belongs to the second container alone and no
  // button of the first is found.
  screen.unmount()
  open(InStack)
  expect(back()).toBeOnTheScreen()
})

it('shows "Cancel" for the back button while the keyboard is open, which ends the search', () => {
  // Keeps the listeners by event name, so that the test can raise the keyboard itself. A later
  // listener for the same event replaces the earlier one.
  const tell: Record<string, () => void> = {}
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    tell[event] = listener as () => void
    return { remove: () => undefined } as ReturnType<typeof Keyboard.addListener>
  })
  open(InStack)
  act(() => push('Browse:Search'))
  // Looked up anew on each use, as the search screen is left and opened again below.
  const field = () => screen.getByTestId('search-form-term-input')
  const cancel = () => screen.queryByRole('link', { name: 'Cancels your current action' })
  fireEvent.changeText(field(), 'tea')
  expect(cancel()).toBeNull()

  // If nothing listens for the event, this does nothing and the next expectation fails.
  act(() => tell.keyboardDidShow?.())
  expect(back()).toBeNull()
  // The fallback satisfies the type, as the query can return null. A press on the field would not
  // lead to the listing, so the test would still fail.
  fireEvent.press(cancel() ?? field())
  expect(getCurrentRouteName()).toBe('Browse:Listing')
  act(() => push('Browse:Search'))
  expect(field()).toHaveProp('value', '')
})
