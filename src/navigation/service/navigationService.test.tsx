/*
 * These tests run the navigation functions against real navigators and read the outcome from the
 * state of the root stack. All of them go through the one `navigationRef`, which answers only
 * while a container is mounted, so the first case mounts none. The later cases cover returning to
 * open screens, repeated presses, and replacing a screen that lies under another.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { useEffect } from 'react'
import { stackOf } from '@/testing/stackOf'
import {
  getCurrentRouteName,
  getCurrentStateForTab,
  getRootState,
  getSelectedMainTab,
  goBack,
  navigate,
  navigationRef,
  push,
} from './navigationService'
import { useReplaceScreen } from './useReplaceScreen'

const Stack = createNativeStackNavigator()
const Tab = createBottomTabNavigator()
const Empty = () => null
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Home" component={Empty} />
    <Tab.Screen name="Basket" component={Empty} />
  </Tab.Navigator>
)

it('ignores navigation and reports no screen until the navigation container is mounted', () => {
  navigate('UpdateEncourager')
  expect([getCurrentRouteName(), getRootState(), getSelectedMainTab()]).toEqual([
    undefined,
    undefined,
    undefined,
  ])
  expect(getCurrentStateForTab('Home')).toEqual({ routes: [] })
  // Each call has to return a new object, so that a caller who changes one does not change the
  // next answer.
  expect(getCurrentStateForTab('Home')).not.toBe(getCurrentStateForTab('Home'))
})

// `navigationInChildEnabled` lets `navigate` find "Basket" inside the tabs by its bare name,
// though the call comes from the stack around them.
it('opens a screen, returns to one that is already open, and reaches a tab from above the tabs', () => {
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
  // A null from a caller has to arrive as an empty object, so that screens can read their
  // parameters without a check.
  act(() => navigate('UpdateEncourager', null))
  expect(navigationRef.getCurrentRoute()?.params).toEqual({})
  // "StoreLocator" lies under "UpdateEncourager" by now. Going to it closes what is above and adds
  // no second copy, so three routes become two.
  act(() => navigate('StoreLocator', { isModal: true }))
  expect(open()).toEqual(['MainTabs', 'StoreLocator'])

  act(() => navigate('Basket'))
  expect([open(), getSelectedMainTab()]).toEqual([['MainTabs'], 'Basket'])
})

it('opens one page for two quick presses, and another one for other parameters or after a step back', () => {
  jest.useFakeTimers()
  render(stackOf({ MainTabs: null, SubmitReview: null }))
  const press = (productId: string) => {
    act(() => push('SubmitReview', { productId }))
    return getRootState()?.routes.length
  }
  // The calls run from left to right: the first adds a page to the tabs, its repeat adds none, and
  // another product adds a third.
  expect([press('1'), press('1'), press('2')]).toEqual([2, 2, 3])
  // The step back leaves two routes and also clears the memory of the last push, so the same
  // product opens at once. The push after that needs the 500 ms to pass.
  act(() => goBack())
  expect(press('2')).toBe(3)
  jest.advanceTimersByTime(500)
  expect(press('2')).toBe(4)
  // The next case measures time by the real clock.
  jest.useRealTimers()
})

// The second press comes about 700 ms after the first, beyond the 500 ms that allow a new page in
// the case before. It must still be ignored, so the time that drawing takes cannot count towards
// that limit.
it('opens one page when drawing it keeps the device busy until after the second press', async () => {
  render(stackOf({ MainTabs: null, SubmitReview: null }))
  const press = () => act(() => push('SubmitReview', { productId: '1' }))
  press()
  const drawn = Date.now() + 600
  // Blocks the thread on purpose: no timer can fire in the meantime, as when a heavy page is
  // drawn.
  while (Date.now() < drawn);
  // The press of a widget acts after this long.
  await new Promise((resolve) => setTimeout(resolve, 100))
  press()
  expect(getRootState()?.routes).toHaveLength(2)
})

it('replaces a screen that is covered by another, in the stack that has the new screen', () => {
  let replace: ReturnType<typeof useReplaceScreen> | undefined
  const Advice = () => {
    const replaceScreen = useReplaceScreen()
    // Hands the function out of the component, so that the test can call it while another screen
    // covers this one. "HelpCentre:FAQs" uses the same component, so after the first replacement
    // `replace` belongs to the new screen.
    useEffect(() => {
      replace = replaceScreen
    })
    return null
  }
  const AdviceStack = () => (
    <Stack.Navigator>
      <Stack.Screen name="Advice" component={Advice} />
      <Stack.Screen name="HelpCentre:FAQs" component={Advice} />
    </Stack.Navigator>
  )
  render(stackOf({ CustomerQualityAssurance: AdviceStack, Resource: null, HelpCentre: null }))
  act(() => navigate('Resource', { resourceType: 'x' }))
  // Pairs each root route with the parameters of the first screen nested in it. "Resource" has no
  // nested stack and so gives undefined, despite its own parameters.
  const open = () => getRootState()?.routes.map(({ name, state }) => [name, state?.routes[0]?.params])

  const faqs = { title: 'Delivery', faqs: [] }
  // The inner stack has this screen, so the replacement happens there and the root route keeps its
  // name.
  act(() => replace?.('HelpCentre:FAQs', faqs))
  expect(open()).toEqual([
    ['CustomerQualityAssurance', faqs],
    ['Resource', undefined],
  ])
  // The inner stack lacks this name, so the root route that holds it is replaced instead.
  // "Resource" stays on top both times.
  act(() => replace?.('HelpCentre'))
  expect(open()).toEqual([
    ['HelpCentre', undefined],
    ['Resource', undefined],
  ])
})
