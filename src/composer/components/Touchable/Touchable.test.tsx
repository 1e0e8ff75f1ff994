/*
 * Tests what a press on `Touchable` sets off, and in which order. Handlers, analytics, links and
 * actions all push a word onto the shared list `said`, which the tests compare with the expected
 * sequence. Fake timers hold the delayed effects back until a test moves the clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/Text/Text'
import { eventBus, layoutEvents } from '@/events/eventBus'
import { setLinkRules } from '@/navigation/service/openLink'
import { Touchable, type TouchableProps } from './Touchable'

const said: string[] = []
const say = (what: string) => () => void said.push(what)

// These listeners stay for all tests in the file, so only the list is emptied between tests.
beforeAll(() => {
  setLinkRules((link) => void said.push(link))
  eventBus.subscribe('sendAnalyticsEvent', say('analytics'))
  layoutEvents.subscribe('openDrawer', (params) => void said.push(`drawer ${JSON.stringify(params)}`))
})
beforeEach(() => {
  said.length = 0
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

const show = (props: TouchableProps) =>
  render(
    <Touchable testID="x" {...props}>
      <Text>Offers</Text>
    </Touchable>,
  )
const press = () => fireEvent.press(screen.getByTestId('x'))
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

it.each<[string, TouchableProps, string[]]>([
  ['the link and not the action', { link: '/shop/brands/' }, ['fernhall://shop/brands']],
  ['the action if there is no link', { link: '' }, ['drawer {"side":"left"}']],
])('runs the handlers, then reports, then follows %s', (_, target, followed) => {
  show({
    ...target,
    action: { type: 'openDrawer', params: { side: 'left' } },
    analytics: { eventName: 'tap' },
    onSubmit: say('submit'),
    onPress: say('press'),
  })
  press()
  // The default delay of 100 ms has not passed yet, so nothing may have run.
  expect(said).toEqual([])
  pass(100)
  expect(said).toEqual(['press', 'submit', 'analytics', ...followed])
})

it('shows a press at once, and runs its delayed handler even if it is removed meanwhile', () => {
  const { unmount } = show({ onPress: say('press'), delayOnPress: 1000 })
  press()
  expect(screen.getByTestId('x-inner')).toHaveStyle({ opacity: 0.2 })
  unmount()
  expect(said).toEqual([])
  jest.advanceTimersByTime(1000)
  expect(said).toEqual(['press'])
})

// The first is disabled. The second has only analytics, which does not make it pressable, so a
// plain view is rendered.
it.each<TouchableProps>([{ link: 'shop', disabled: true }, { analytics: { eventName: 'tap' } }])(
  'ignores presses with the props %p',
  (props) => {
    show(props)
    press()
    pass(100)
    expect(said).toEqual([])
  },
)

it('ignores further presses until 2 seconds after any earlier press', () => {
  const start = Date.now()
  const counted: number[] = []
  show({ withDebounce: true, delayOnPress: 0, onPress: () => void counted.push(Date.now() - start) })
  // The press at 1500 is dropped, as the only earlier one was at 0. The press at 2100 counts,
  // being over 2000 ms after 0, and so does the one at 3600, being 2100 ms after the dropped press
  // at 1500.
  for (const time of [0, 1500, 2100, 3600]) {
    pass(start + time - Date.now())
    press()
    // Even a delay of 0 goes through a timer, which has to run before the handler is called.
    pass(0)
  }
  expect(counted).toEqual([0, 2100, 3600])
})
