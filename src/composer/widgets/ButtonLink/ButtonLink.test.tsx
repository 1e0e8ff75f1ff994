/*
 * Checks what a press on several pressable widgets sets off, and in which order. Opened links,
 * analytics names and layout events all land in one shared array, so a single comparison covers
 * content, order and count. The listeners are registered once, while the array and the fake timers
 * are renewed for each test. The last test swaps the system's link opener for a promise that it
 * rejects itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { eventBus, layoutEvents } from '@/events/eventBus'
import { setLinkRules } from '@/navigation/service/openLink'
import { systemLinks } from '@/platform/systemLinks'
import { Button } from '../Button/Button'
import { ButtonAuth } from '../ButtonAuth/ButtonAuth'
import { TextLink } from '../TextLink/TextLink'
import { ButtonLink } from './ButtonLink'

const said: unknown[] = []
const say = (what: unknown) => void said.push(what)

beforeAll(() => {
  // Subscribing once for the whole suite matters: doing it before each test would pile up
  // listeners and record one event several times.
  setLinkRules(say)
  eventBus.subscribe('sendAnalyticsEvent', (record) => say(record?.eventName))
  layoutEvents.subscribe('toggleModal', (payload) => say(['toggleModal', payload]))
  layoutEvents.subscribe('initLogin', (payload) => say(['initLogin', payload]))
})
beforeEach(() => {
  // The array is emptied in place, because `say` keeps writing to this same array.
  said.length = 0
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

const action = { type: 'toggleModal', params: { id: 'terms' } }
const analytics = { eventName: 'tap' }
const accessibility = { testID: 'x' }
const press = async () => {
  fireEvent.press(screen.getByTestId('x'))
  // Runs 100 ms of fake time inside `act`, so delayed handlers and their state updates are done
  // before the caller asserts. It must be awaited.
  await act(() => jest.advanceTimersByTimeAsync(100))
}

// A row holds a name, an element and the exact record expected. With both a link and an action,
// the link alone is followed. The action name `constructor` exists on every plain object, so that
// row shows that inherited names do not count as actions.
it.each([
  [
    'a button',
    <Button
      key=""
      testID="x"
      action={action}
      analytics={analytics}
      onSubmit={() => say('submit')}
      onPress={() => say('press')}
    />,
    ['press', 'submit', 'tap', ['toggleModal', { id: 'terms' }]],
  ],
  [
    'a button with link and action',
    <ButtonLink key="" properties={{ link: 'shop', action, analytics, accessibility }} />,
    ['fernhall://shop', 'tap'],
  ],
  [
    'a button with an action',
    <ButtonLink key="" properties={{ action: { type: 'toggleModal' }, analytics, accessibility }} />,
    [['toggleModal', {}], 'tap'],
  ],
  [
    'a sign-in button',
    <ButtonAuth key="" properties={{ action: 'login', analytics, accessibility }} />,
    [['initLogin', undefined], 'tap'],
  ],
  [
    'a sign-in button with an unknown action',
    <ButtonAuth key="" properties={{ action: 'constructor' as 'login', analytics, accessibility }} />,
    ['tap'],
  ],
  ['a sign-in button without an action', <ButtonAuth key="" properties={{ analytics, accessibility }} />, []],
  [
    'a text link with an invalid link',
    <TextLink key="" properties={{ link: 5 as unknown as string, analytics, accessibility }} />,
    [],
  ],
])('%s does the right things when it is pressed, once and in order', async (_, button, expected) => {
  render(button)
  await press()
  expect(said).toEqual(expected)
})

it('shows a spinner while the system opens a link, and can be pressed again if that fails', async () => {
  // Will hold the reject function of the pending promise, so that the test chooses the moment of
  // failure.
  let fail = (_: Error) => {}
  const open = jest
    .spyOn(systemLinks, 'open')
    .mockImplementation(() => new Promise((_, reject) => void (fail = reject)))
  render(<ButtonLink properties={{ text: 'Terms', link: 'https://shop.test/terms', accessibility }} />)
  await press()
  expect(screen.getByTestId('button-submit-spinner')).toBeOnTheScreen()
  // The button is looked up by its label here, so it must keep its name for screen readers while
  // the spinner shows.
  expect(screen.getByLabelText('Terms')).toBeDisabled()
  await press()
  // The second press came while the first opening was still pending, so a count of one proves that
  // it was ignored.
  expect(open).toHaveBeenCalledTimes(1)
  await act(async () => fail(new Error('No browser')))
  expect(screen.getByText('Terms')).toBeEnabled()
})
