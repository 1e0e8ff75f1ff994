import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer, StackActions } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { DeviceEventEmitter, Keyboard, NativeModules, Platform } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { watchTouches } from '@/platform/lastTouch'
import { arrowHeader } from './arrowHeader'
import { framed } from './ScreenFrame'
import { getCurrentRouteName, navigate, navigationRef, push } from './service/navigationService'
import { MainStackScreens, MainTabsScreens } from './service/routes'
import { useSheetHold } from './service/useSheetHold'
import { TabBar } from './tabs/TabBar'

const Stack = createNativeStackNavigator()
const Tab = createBottomTabNavigator()
const onAdd = jest.fn()

const Empty = () => null
const Promotion = () => (
  <Touchable accessibilityRole="button" onPress={onAdd}>
    <Text>Add</Text>
  </Touchable>
)

beforeEach(() => {
  jest.useFakeTimers()
  watchTouches.onTouchStart()
})
afterEach(() => jest.useRealTimers())

const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
const pressBack = () => fireEvent.press(screen.getByTestId('back-button'))

const insets = { top: 0, bottom: 0, left: 0, right: 0 }
const show = (pages: ReactElement) =>
  render(
    <SafeAreaProvider initialMetrics={{ insets, frame: { x: 0, y: 0, width: 390, height: 844 } }}>
      <NavigationContainer ref={navigationRef}>{pages}</NavigationContainer>
    </SafeAreaProvider>,
  )

const showPages = () =>
  show(
    <Stack.Navigator screenLayout={framed}>
      <Stack.Screen name="Home" component={Empty} />
      <Stack.Screen
        name={MainStackScreens.STORE_LOCATOR}
        component={Empty}
        options={arrowHeader('stores', () => 'Stores')}
      />
      <Stack.Screen
        name={MainStackScreens.PROMOTION_LANDING}
        component={Promotion}
        options={arrowHeader('promotion', () => 'Promotion')}
      />
    </Stack.Navigator>,
  )

it('takes no press on a page that is still coming in, nor on its header', () => {
  showPages()
  act(() => push(MainStackScreens.STORE_LOCATOR))
  wait(1000)
  act(() => push(MainStackScreens.PROMOTION_LANDING))
  fireEvent.press(screen.getByText('Add'))
  expect(onAdd).not.toHaveBeenCalled()
  wait(1000)
  fireEvent.press(screen.getByText('Add'))
  expect(onAdd).toHaveBeenCalledTimes(1)

  pressBack()
  pressBack()
  expect(getCurrentRouteName()).toBe(MainStackScreens.STORE_LOCATOR)
})

it('takes presses at once on a page that was uncovered by a swipe', () => {
  showPages()
  act(() => push(MainStackScreens.PROMOTION_LANDING))
  act(() => push(MainStackScreens.STORE_LOCATOR))
  wait(1000)
  const add = () => fireEvent.press(screen.getByText('Add', { includeHiddenElements: true }))
  watchTouches.onTouchCancel()
  add()
  // An iPhone's page is there before the app hears of the swipe.
  const early = Platform.OS === 'ios' ? 1 : 0
  expect(onAdd).toHaveBeenCalledTimes(early)
  act(() => navigationRef.goBack())
  add()
  expect(onAdd).toHaveBeenCalledTimes(early + 1)
})

it("takes no second press on another tab's page, but soon the next one", () => {
  const Shop = () => (
    <Stack.Navigator screenLayout={framed}>
      <Stack.Screen name="Promotion" component={Promotion} />
    </Stack.Navigator>
  )
  show(
    <Tab.Navigator screenLayout={framed}>
      <Tab.Screen name={MainTabsScreens.HOME} component={Empty} />
      <Tab.Screen name={MainTabsScreens.BROWSE} component={Shop} options={{ lazy: false }} />
    </Tab.Navigator>,
  )
  wait(1000)
  onAdd.mockClear()
  act(() => navigate(MainTabsScreens.BROWSE))
  wait(200)
  fireEvent.press(screen.getByText('Add'))
  expect(onAdd).not.toHaveBeenCalled()
  wait(150)
  fireEvent.press(screen.getByText('Add'))
  expect(onAdd).toHaveBeenCalledTimes(1)
})

it('takes presses at once on a page that was opened in the tab bar', () => {
  const Shop = () => (
    <Stack.Navigator screenLayout={framed}>
      <Stack.Screen name="Promotion" component={Promotion} />
      <Stack.Screen name="Product" component={Empty} />
    </Stack.Navigator>
  )
  show(
    <Tab.Navigator
      screenLayout={framed}
      screenOptions={{ headerShown: false }}
      tabBar={(bar) => <TabBar {...bar} withoutButton={[]} />}
    >
      <Tab.Screen name={MainTabsScreens.HOME} component={Empty} />
      <Tab.Screen name={MainTabsScreens.BROWSE} component={Shop} options={{ title: 'Shop' }} />
    </Tab.Navigator>,
  )
  fireEvent.press(screen.getByText('Shop'))
  fireEvent.press(screen.getByText('Add'))
  expect(onAdd).toHaveBeenCalledTimes(1)

  act(() => navigationRef.dispatch(StackActions.push('Product')))
  wait(1000)
  watchTouches.onTouchStart()
  fireEvent.press(screen.getByText('Shop'))
  wait(50)
  fireEvent.press(screen.getByText('Add'))
  expect(onAdd).toHaveBeenCalledTimes(2)
})

it('closes the keyboard when another page opens, but not the one that is open after the way back', () => {
  showPages()
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear()
  act(() => push(MainStackScreens.STORE_LOCATOR))
  expect(dismiss).toHaveBeenCalledTimes(1)
  act(() => navigationRef.goBack())
  expect(dismiss).toHaveBeenCalledTimes(1)
})

it('leaves the keyboard open while a page loads in the background', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss')
  show(
    <Tab.Navigator screenLayout={framed}>
      <Tab.Screen name={MainTabsScreens.HOME} component={Empty} />
      <Tab.Screen name={MainTabsScreens.LEAFLINE} component={Empty} options={{ lazy: false }} />
    </Tab.Navigator>,
  )
  expect(dismiss).not.toHaveBeenCalled()
})

const itOnAndroid = Platform.OS === 'android' ? it : it.skip

itOnAndroid('leaves a sheet with entered text only at the second press of the back key', () => {
  const Review = () => {
    useSheetHold(true)
    return null
  }
  show(
    <Stack.Navigator screenLayout={framed}>
      <Stack.Screen name="Home" component={Empty} />
      <Stack.Screen name={MainStackScreens.SUBMIT_REVIEW} component={Review} />
    </Stack.Navigator>,
  )
  const say = jest.fn()
  NativeModules.ToastAndroid = { getConstants: () => ({}), show: say }
  const pressBackKey = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'))
  act(() => navigationRef.navigate(MainStackScreens.SUBMIT_REVIEW))
  pressBackKey()
  expect(getCurrentRouteName()).toBe(MainStackScreens.SUBMIT_REVIEW)
  expect(say).toHaveBeenCalledTimes(1)
  pressBackKey()
  expect(getCurrentRouteName()).toBe('Home')
})
