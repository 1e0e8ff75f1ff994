/*
 * Tests the sign-up form inside a rendered app whose backend gives prepared answers. The tests
 * tick the box, press the button and then look at the route, the requests sent or the error text.
 * `Page` puts the widget on the home route, outside the sign-up stack, and `Flow` supplies the
 * screens of that stack, so a finished sign-up can be read from the current route name.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Text } from '@/components/Text/Text'
import { eventBus } from '@/events/eventBus'
import { defaultContext, OCLContext, type Loyalty } from '@/loyalty/loyaltyState'
import { getCurrentRouteName } from '@/navigation/service/navigationService'
import { setLinkRules } from '@/navigation/service/openLink'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { logSink } from '@/utils/logSink'
import { RewardsRegistration } from './RewardsRegistration'

/**
 * Serves both as the key of the prepared answer and as the filter for the requests that were sent.
 */
const path = '/v1/apigw/customer/loyalty-signup'
const Stack = createNativeStackNavigator()

const Page = () => (
  <RewardsRegistration
    properties={{ button: { text: 'Join' }, checkbox: { label: 'I accept' } }}
    resolveParamValues={{ customer_session_1_0_0: { data: { ochId: 'och-1' } } }}
  />
)
/**
 * The landing page comes first, so reaching the confirmation shows that the widget named the
 * nested screen and did not just open the stack.
 */
const Flow = () => (
  <Stack.Navigator>
    <Stack.Screen name="OCLSignUp:OCLSignUp">{() => <Text>Landing page</Text>}</Stack.Screen>
    <Stack.Screen name="OCLSignUp:OCLSignUpConfirmation">{() => <Text>Welcome</Text>}</Stack.Screen>
  </Stack.Navigator>
)

const open = (body: object) =>
  renderApp(stackOf({ Home: Page, OCLSignUp: Flow }), { answers: { [path]: { body } } }).backend

/**
 * This is a function because the button must be looked up again after each render.
 */
const button = () => screen.getByTestId('rewards-registration-button')
const tick = () => fireEvent.press(screen.getByTestId('rewards-registration-checkbox'))

it('signs up a shopper who accepts the terms, and opens the welcome page', async () => {
  const events: unknown[] = []
  const { unsubscribe } = eventBus.subscribe('sendAnalyticsEvent', (event) => events.push(event))
  const backend = open({ body: { loyaltySignup: { success: true } } })
  expect(button()).toBeDisabled()
  tick()
  fireEvent.press(button())
  await waitFor(() => expect(getCurrentRouteName()).toBe('OCLSignUp:OCLSignUpConfirmation'))
  // One request with an empty body is expected: the acceptance of the terms goes to analytics, not
  // to the backend.
  expect(backend.sentTo(path).map(({ body }) => body)).toEqual([{}])
  expect(events).toEqual([
    expect.objectContaining({ eventName: 'ocl_sign_up_tap_join', eventParams: { tnc_accepted: true } }),
  ])
  unsubscribe()
})

it('does not sign up a shopper who unticks the terms just after the press', async () => {
  const backend = open({})
  tick()
  fireEvent.press(button())
  // The box was ticked at the press but is clear by the time `join` runs, so `join` must stop
  // before it sends anything.
  tick()
  expect(await screen.findByText('You must agree to the terms & conditions')).toBeOnTheScreen()
  expect(backend.sentTo(path)).toEqual([])
})

it('shows a general error when a sign-up is refused, and logs the reason', async () => {
  const log = jest.spyOn(logSink, 'error').mockReturnValue()
  open({ body: { loyaltySignup: { success: false, message: 'Card 630 exists' } } })
  tick()
  fireEvent.press(button())
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
  // The box is still ticked and the wait is over, so the shopper can try again at once.
  expect(button()).toBeEnabled()
  expect(JSON.stringify(log.mock.calls)).toContain('Card 630 exists')
  expect(screen.queryByText('Card 630 exists')).toBeNull()
})

// Each row holds a title, the backend's answer and the route expected at the end. The refusal has
// `success: false`; the two time-outs carry no `success` at all, so they count as lost answers.
it.each([
  ['opens the card after a refusal', { body: { body: { loyaltySignup: { success: false } } } }, 'Home'],
  [
    'shows the welcome page after a time-out',
    { status: 504, body: '<h1>Timeout</h1>' },
    'OCLSignUp:OCLSignUpConfirmation',
  ],
  [
    "shows the welcome page after a gateway's error message",
    { status: 504, body: { message: 'Endpoint request timed out' } },
    'OCLSignUp:OCLSignUpConfirmation',
  ],
])('%s, if the shopper turns out to have a card', async (_, answer, route) => {
  const followed = jest.fn()
  setLinkRules(followed)
  const loyalty: Loyalty = {
    ...defaultContext,
    areCardsKnown: true,
    // The refetch finds card 630, so the check that follows the failed sign-up learns that the
    // shopper has a card.
    refetchOclCards: async () => ['630', ['630']],
  }
  renderApp(<OCLContext value={loyalty}>{stackOf({ Home: Page, OCLSignUp: Flow })}</OCLContext>, {
    answers: { [path]: answer },
  })
  tick()
  fireEvent.press(button())
  // Home is also the starting route, so the route alone would prove nothing after a refusal. The
  // number of followed links is compared with it: `['Home', 1]` means that the card was opened,
  // and 0 that no link was followed.
  await waitFor(() =>
    expect([getCurrentRouteName(), followed.mock.calls.length]).toEqual([route, route === 'Home' ? 1 : 0]),
  )
  // The link rules outlive the rendered app, so they are reset for whatever runs next.
  setLinkRules(undefined)
})
