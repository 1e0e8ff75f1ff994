/*
 * These tests press controls, pages and the Android back key twice in a row, or open pages, and
 * check what the second press or the new page is allowed to do. The cases on taps render bare
 * controls and carry their times inside the events, so nothing has to wait. The others mount a
 * navigator through `show`, wrap its screens in `framed`, and steer it by `navigationRef`, which
 * works only once that container is mounted.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { DeviceEventEmitter, Keyboard, NativeModules, Platform } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { framed } from './ScreenFrame'
import { getCurrentRouteName, navigationRef, push } from './service/navigationService'
import { MainStackScreens, MainTabsScreens } from './service/routes'
import { useSheetHold } from './service/useSheetHold'

const Stack = createNativeStackNavigator()
const Tab = createBottomTabNavigator()

const Empty = () => null

const insets = { top: 0, bottom: 0, left: 0, right: 0 }
const show = (pages: ReactElement) =>
  render(
    <SafeAreaProvider initialMetrics={{ insets, frame: { x: 0, y: 0, width: 390, height: 844 } }}>
      <NavigationContainer ref={navigationRef}>{pages}</NavigationContainer>
    </SafeAreaProvider>,
  )

/** Each case begins long after the one before. */
let start = 0
/**
 * The event is fired at the text and climbs to the control around it, whose handler then gets
 * `nativeEvent`.
 */
const press = (name: string, nativeEvent: object): void =>
  fireEvent.press(screen.getByText(name), { nativeEvent })
/**
 * Touches are told apart by time and place. `place` is spread last, so a row names only the
 * coordinates that differ from the first tap at 100, 700.
 */
const tap = (name: string, after: number, place = {}) =>
  press(name, { changedTouches: [{ timestamp: start + after, pageX: 100, pageY: 700, ...place }] })
/**
 * A mouse click has no `changedTouches`. Its `detail` counts the clicks in a series: 2 is the
 * second of a double click, 1 is a click by itself.
 */
const click = (name: string, after: number, detail: number) =>
  press(name, { timeStamp: start + after, detail })

// Each row holds the title, the names that the second tap should press, that tap, and the first
// control if it is not "More". A tap 300 ms later and 10 points off in both directions presses
// nothing, while one 50 points higher after 150 ms counts. The sheet's tap is 60 points off in
// `pageY`, but its `screenY` of 700 matches the first tap.
it.each([
  ['nothing else under the finger', '', () => tap('Add', 300, { pageX: 110, pageY: 690 })],
  ['nothing on a sheet, whose corner is elsewhere', '', () => tap('Add', 300, { pageY: 640, screenY: 700 })],
  ['nothing else under the pointer', '', () => click('Add', 300, 2)],
  ['nothing where one tap is enough', '', () => tap('Love', 300), 'Love'],
  ['the same control again', 'More', () => tap('More', 150)],
  ['something else in another place', 'Add', () => tap('Add', 150, { pageY: 650 })],
  ['something else that is clicked by itself', 'Add', () => click('Add', 300, 1)],
  ['something else half a second later', 'Add', () => tap('Add', 500)],
  ['something else for a screen reader', 'Add', () => press('Add', { timeStamp: start + 300 })],
])('the second of two quick taps presses %s', (_, pressed, tapAgain, first = 'More') => {
  const onPress = jest.fn()
  render(
    <>
      {['More', 'Add', 'Love'].map((name) => (
        <Touchable key={name} isSingle={name === 'Love'} onPress={() => onPress(name)}>
          <Text>{name}</Text>
        </Touchable>
      ))}
    </>,
  )
  // Without this jump, the first tap of a case could count as the quick second tap of the case
  // before.
  start += 10_000
  tap(first, 0)
  // Forgets the first press, so that only the second is compared.
  onPress.mockClear()
  tapAgain()
  // Joined calls give "Add" for one press, an empty text for none, and "Add,Add" if a press came
  // through twice.
  expect(onPress.mock.calls.join()).toBe(pressed)
})

it('closes the keyboard when another page opens, but not the one that is open after the way back', () => {
  show(
    <Stack.Navigator screenLayout={framed}>
      <Stack.Screen name="Home" component={Empty} />
      <Stack.Screen name={MainStackScreens.STORE_LOCATOR} component={Empty} />
    </Stack.Navigator>,
  )
  // Counting starts after the first page is on show, so the push alone has to account for the one
  // call.
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear()
  act(() => push(MainStackScreens.STORE_LOCATOR))
  expect(dismiss).toHaveBeenCalledTimes(1)
  act(() => navigationRef.goBack())
  expect(dismiss).toHaveBeenCalledTimes(1)
})

it('leaves the keyboard open while a page loads in the background', () => {
  // The spy has to be in place before `show`, because mounting is the very step under test: `lazy:
  // false` builds the second tab while the first has the focus.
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
    // Holds the sheet from its first render, as entered text would.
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
  // Takes the place of the native module, so that `say` counts the messages. `getConstants` has to
  // exist because the toast module reads its durations from it.
  NativeModules.ToastAndroid = { getConstants: () => ({}), show: say }
  // React Native's back handler listens for this event, so the press takes the same way as one on
  // a device.
  const pressBackKey = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'))
  act(() => navigationRef.navigate(MainStackScreens.SUBMIT_REVIEW))
  pressBackKey()
  expect(getCurrentRouteName()).toBe(MainStackScreens.SUBMIT_REVIEW)
  expect(say).toHaveBeenCalledTimes(1)
  pressBackKey()
  expect(getCurrentRouteName()).toBe('Home')
})
