/*
 * Tests the onboarding as a shopper meets it: which slides exist, which one is on show, where
 * navigation goes and whether completion is stored. The permission statuses are mocked before
 * rendering, because the slides are chosen from them. Timers are fake, so a press first has to let
 * the slide's arrival time pass. The replace mock and the stored completion outlive a test and are
 * reset before the next.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { DecisionKeys } from '@/analytics/experiments'
import { AlertProvider } from '@/components/Alert/AlertProvider'
import { eventBus } from '@/events/eventBus'
import { getRootState, navigate } from '@/navigation/service/navigationService'
import { device } from '@/platform/device'
import { messaging } from '@/platform/messaging'
import { permissions } from '@/platform/permissions'
import type { Permission, PermissionStatus } from '@/platform/permissions/types'
import { getOnboardingCompleted, resetOnboardingCompleted } from '@/regional/onboarding'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { Onboarding } from './Onboarding'

// Resolves at once, so that the message about the copied code can appear without a real clipboard.
jest.mock('@/platform/clipboard', () => ({ writeClipboard: jest.fn(() => Promise.resolve()) }))

type Phone = { os: 'ios' | 'android'; systemVersion: string }

const iPhone: Phone = { os: 'ios', systemVersion: '18' }
/**
 * A flag that is on holds the name of a variation, and one that is off holds null.
 */
const provisional = (isOn: boolean) => ({
  [DecisionKeys.PROVISIONAL_NOTIFICATIONS]: isOn
    ? `${DecisionKeys.PROVISIONAL_NOTIFICATIONS}__variation`
    : null,
})
/**
 * One card is enough to make a signed-in shopper a member, for whom the ocl slide is dropped.
 */
const cards = {
  GetUserOCLCards: { body: { data: { oclCards: [{ __typename: 'OclCard', cardNumber: '6331' }] } } },
}

/** Mocks the permission statuses that the phone reports. */
function phoneSays(status: (permission: Permission) => Promise<PermissionStatus>, phone = iPhone) {
  jest.replaceProperty(device, 'os', phone.os)
  jest.replaceProperty(device, 'systemVersion', phone.systemVersion)
  jest.spyOn(permissions, 'check').mockImplementation(status)
  // Requests are granted unless a test overrides this through the returned spy.
  return jest.spyOn(permissions, 'request').mockResolvedValue('GRANTED')
}

/**
 * Only records the call, so the onboarding stays rendered after it has opened the app.
 */
const replace = jest.fn()
/**
 * The options are spread last, so flags passed by a test replace the default ones as a whole.
 */
function open(options?: Parameters<typeof renderApp>[1]) {
  return renderApp(
    <AlertProvider>
      <Onboarding navigation={{ replace }} />
    </AlertProvider>,
    { flags: provisional(false), ...options },
  )
}

/**
 * Hidden elements are included because all slides but the current one are inert. The ID
 * 'onboarding-slide-att-title' yields 'att', and the result keeps the order on screen.
 */
const slides = () =>
  screen
    .queryAllByTestId(/^onboarding-slide-[a-z]+-title$/, { includeHiddenElements: true })
    .map(({ props }) => /slide-([a-z]+)/.exec(String(props.testID))?.[1])
/** Finds the slide that is not covered. */
const shown = () =>
  screen.queryAllByTestId(/^onboarding-slide-[a-z]+-title$/, { includeHiddenElements: false })[0]?.props
    .testID
/** A slide takes no presses until it has been on show for a moment. */
const arrive = () => act(() => jest.advanceTimersByTimeAsync(500))
/**
 * Waits for the button first, since the slides are chosen asynchronously, and then lets the 500
 * milliseconds pass in which a new slide ignores presses.
 */
const press = async (id: string) => {
  const button = await screen.findByTestId(id)
  await arrive()
  await userEvent.press(button)
}

beforeEach(() => {
  jest.useFakeTimers()
  replace.mockReset()
  resetOnboardingCompleted()
})

afterEach(async () => {
  // Otherwise an unanswered request would also hold up those of the next test.
  await arrive()
  // Has to come last, as the step above advances the fake clock.
  jest.useRealTimers()
})

/**
 * DENIED counts as a question that can still be asked, BLOCKED as one that has been settled.
 */
const askable = async () => 'DENIED' as const
const answered = async () => 'BLOCKED' as const
const all = ['welcome', 'att', 'notifications', 'ocl', 'authentication']

// Each row holds the end of the test's name, the expected slides, the phone, its permission check
// and whether provisional notifications are on.
it.each<[string, string[], Phone, () => Promise<PermissionStatus>, boolean]>([
  ['every permission question that is still open', all, iPhone, askable, false],
  [
    'no permission question that was answered before',
    ['welcome', 'ocl', 'authentication'],
    iPhone,
    answered,
    false,
  ],
  [
    'no notification question if notifications start out quiet',
    ['welcome', 'att', 'ocl', 'authentication'],
    iPhone,
    askable,
    true,
  ],
  [
    'no permission question if its state cannot be read',
    ['welcome', 'ocl', 'authentication'],
    iPhone,
    () => Promise.reject(new Error('?')),
    true,
  ],
  [
    'the notification question on Android 13',
    ['welcome', 'notifications', 'ocl', 'authentication'],
    { os: 'android', systemVersion: '13' },
    askable,
    true,
  ],
  [
    'no permission question on Android 12',
    ['welcome', 'ocl', 'authentication'],
    { os: 'android', systemVersion: '12' },
    askable,
    false,
  ],
])('shows a guest %s', async (_, expected, phone, status, isProvisional) => {
  phoneSays(status, phone)
  const register = jest.spyOn(messaging, 'requestPushPermission')
  open({ flags: provisional(isProvisional) })
  await waitFor(() => expect(slides()).toEqual(expected))
  // True for the third row only: the fourth has a check that rejects, and the fifth is an Android
  // phone. Being quiet means that push permission is requested without a slide.
  const isQuiet = isProvisional && phone.os === 'ios' && status === askable
  expect(register).toHaveBeenCalledTimes(isQuiet ? 1 : 0)
})

it('welcomes members, and asks others to join', async () => {
  phoneSays(answered)
  const { unmount } = open({ shopper: aShopper() })
  await waitFor(() => expect(slides()).toEqual(['welcome', 'ocl']))
  unmount()
  open({ shopper: aShopper(), answers: cards })
  // The limit exceeds the 3 seconds that chooseSlides allows for a check.
  await waitFor(() => expect(slides()).toEqual(['welcome']), { timeout: 4000 })
  // With a single slide the welcome is also the last one, so this press completes the onboarding.
  await press('onboarding-slide-welcome-touchable')
  expect(replace.mock.calls).toEqual([['MainTabs']])
  expect(getOnboardingCompleted()).toBe(true)
})

it('asks one permission question at a time, and goes on whatever the answer is', async () => {
  const request = phoneSays(askable)
  let answer: (status: PermissionStatus) => void = () => undefined
  // Keeps the first request open until the test calls answer; later requests fall back to the
  // granted default.
  request.mockReturnValueOnce(new Promise((resolve) => void (answer = resolve)))
  open()
  const start = await screen.findByTestId('onboarding-slide-welcome-touchable')
  // The second press comes before the pager has moved the button away, and the third when the next one is there.
  fireEvent.press(start)
  fireEvent.press(start)
  // Had the second press counted as well, the notifications slide would be on show now.
  expect(shown()).toBe('onboarding-slide-att-title')
  const ask = screen.getByTestId('onboarding-slide-att-touchable')
  fireEvent.press(ask)
  expect(request).not.toHaveBeenCalled()

  await arrive()
  fireEvent.press(ask)
  // While the question is open, another press must neither ask again nor move on.
  fireEvent.press(ask)
  expect(request.mock.calls).toEqual([['tracking']])
  expect(shown()).toBe('onboarding-slide-att-title')
  await act(async () => answer('BLOCKED'))
  expect(shown()).toBe('onboarding-slide-notifications-title')

  // A request that fails moves on just like one that is refused.
  request.mockRejectedValueOnce(new Error('The system is busy'))
  await press('onboarding-slide-notifications-touchable')
  expect(shown()).toBe('onboarding-slide-ocl-title')
  await press('onboarding-slide-ocl-touchable')
  expect(replace).not.toHaveBeenCalled()
  expect(getOnboardingCompleted()).toBe(false)
  await press('authentication-prompt-actions-guest-link')
  expect(replace.mock.calls).toEqual([['MainTabs']])
  expect(getOnboardingCompleted()).toBe(true)
})

it('has a screen reader go to each new slide, once its texts can be seen', async () => {
  phoneSays(askable)
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear()
  open()
  await press('onboarding-slide-welcome-touchable')
  // Covers two cases: the welcome slide gets no focus event at all, and the next slide gets none
  // before its arrival time is over.
  expect(focus).not.toHaveBeenCalled()
  await arrive()
  expect(focus.mock.calls).toEqual([[expect.anything(), 'focus']])
})

it('lets the shopper go on if the system never shows its permission question', async () => {
  phoneSays(askable).mockReturnValue(new Promise(() => undefined))
  open()
  await press('onboarding-slide-welcome-touchable')
  const ask = screen.getByTestId('onboarding-slide-att-touchable')
  await arrive()
  fireEvent.press(ask)
  // Moves the clock 5 seconds ahead without running timers. The request is still pending, yet the
  // next press now leads on.
  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 5000)
  fireEvent.press(ask)
  expect(shown()).toBe('onboarding-slide-notifications-title')
})

it('stays on its slide after a late sign-in, and opens the app after the last slide', async () => {
  phoneSays(answered)
  const { changeShopper } = open()
  await press('onboarding-slide-welcome-touchable')
  // The ocl slide is second of three here, and this event opens the app only from the last slide.
  act(() => eventBus.emit('userLoading'))
  expect(replace).not.toHaveBeenCalled()
  await press('onboarding-slide-ocl-touchable')
  expect(shown()).toBe('onboarding-slide-authentication-title')
  changeShopper(aShopper())
  await waitFor(() => expect(slides()).toEqual(['welcome', 'ocl']))
  // The sign-in removes the authentication slide, so index 2 is capped at 1, the last of the two
  // that remain.
  expect(shown()).toBe('onboarding-slide-ocl-title')
  await press('onboarding-slide-ocl-touchable')
  expect(replace.mock.calls).toEqual([['MainTabs']])
})

it('leaves the sign-in on show until somebody is signed in', async () => {
  phoneSays(answered)
  open()
  await press('onboarding-slide-welcome-touchable')
  // Despite its ID, this link is not on a notifications slide: that slide is left out here, as the
  // permission is already settled.
  await press('onboarding-slide-notifications-secondary-content-link')
  await press('onboarding-ocl-in-store-continue')
  expect(shown()).toBe('onboarding-slide-authentication-title')
  // Completion is stored before anybody is signed in, but the screen stays until the event below.
  expect(getOnboardingCompleted()).toBe(true)
  expect(replace).not.toHaveBeenCalled()
  act(() => eventBus.emit('userLoading'))
  expect(replace.mock.calls).toEqual([['MainTabs']])
})

it('copies the welcome code, and hides its banner if the code fails to load', async () => {
  phoneSays(answered)
  const banner = {
    __typename: 'CmsWelcomeBanner',
    id: '1',
    title: 'Hello',
    subtitle: null,
    buttonText: null,
    promotionalCode: 'HELLO5',
    accessibilityDescription: null,
    isEnabled: true,
  }
  const { unmount } = open({
    answers: { cmsWelcomeBanner: { body: { data: { cmsWelcomeBanner: banner } } } },
  })
  expect(await screen.findByTestId('welcome-code-banner-button-text')).toHaveTextContent('HELLO5')
  await press('welcome-code-banner-touchable')
  expect(await screen.findByText('Code: HELLO5, copied to clipboard!')).toBeOnTheScreen()
  unmount()
  open({ answers: { cmsWelcomeBanner: { body: { errors: [{ message: 'Gone' }], data: null } } } })
  await screen.findByTestId('onboarding-slide-welcome-touchable')
  // Without this wait the next check would also pass while the banner is still loading.
  await waitFor(() => expect(screen.queryByTestId('ghost-loader-promotional-banner')).not.toBeOnTheScreen())
  expect(screen.queryByTestId('welcome-code-banner')).toBeNull()
})

it('stays beneath the checkout if the shopper signs in there, after a link has led past the welcome', async () => {
  phoneSays(answered)
  // Uses a real stack in place of the replace mock, because the onboarding reads the open routes
  // to tell whether it lies beneath the tabs.
  renderApp(<AlertProvider>{stackOf({ Onboarding, MainTabs: null, Checkout: null })}</AlertProvider>)
  await press('onboarding-slide-welcome-touchable')
  await press('onboarding-slide-ocl-touchable')
  act(() => navigate('MainTabs'))
  act(() => navigate('Checkout'))
  // The last slide is on show, so only the tabs above it keep this event from replacing the
  // onboarding.
  act(() => eventBus.emit('userLoading'))
  expect(getRootState()?.routes.map(({ name }) => name)).toEqual(['Onboarding', 'MainTabs', 'Checkout'])
})
