/*
 * Runs the sign-in prompt in a small navigation stack against a fake backend and follows the
 * handover to the checkout. Sign-in is simulated by emitting `userLoggedIn`, and the outcome is
 * read from the route names and the requests sent. Several tests hold back an answer so that they
 * can navigate while the request is still open.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { emptyState, setSessionState } from '@/backend/session'
import { updateBasketId } from '@/basket/currentBasket'
import { rememberEarlierBasket } from '@/basket/earlierBaskets'
import { eventBus } from '@/events/eventBus'
import { getRootState, goBack, navigate } from '@/navigation/service/navigationService'
import type { Answers } from '@/testing/fakeBackend'
import { aBasket, aBasketLine, aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { resetUserData, setUserData } from '@/utils/storedUser'
import { AuthenticationPrompt } from './AuthenticationPrompt'

/**
 * With a null id the backend has answered but created no checkout, which the prompt treats as a
 * failed start.
 */
const created = (id: string | null) => ({
  body: { data: { createCheckout: { __typename: 'Checkout', id, customer: null } } },
})

const empty = { body: { data: { nativeBasket: aBasket({ id: 'b-1' }) } } }

function open(answer: Answers[string], GetBasket: Answers[string] = empty) {
  const { backend } = renderApp(
    stackOf({
      MainTabs: null,
      Authentication: AuthenticationPrompt,
      CustomerRegistration: null,
      Checkout: null,
    }),
    {
      answers: {
        CreateCheckout: answer,
        GetBasket,
      },
    },
  )
  // The basket id has to be set before sign-in, because the handover does nothing without one.
  act(() => {
    updateBasketId('b-1')
    navigate('Authentication')
  })
  return { backend, starts: () => backend.sentTo('CreateCheckout').length }
}
const signIn = () => act(async () => eventBus.emit('userLoggedIn', aShopper()))
const routes = () => getRootState()?.routes.map(({ name }) => name)

beforeEach(() => setSessionState(emptyState))

it('says that the checkout could not be started, and tries again without another sign-in', async () => {
  // Each request takes the next answer: the first start fails, and the second gets "c-1".
  const answers = [created(null), created('c-1')]
  open(() => answers.shift() ?? {})
  await signIn()
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
  expect(routes()).toEqual(['MainTabs', 'Authentication'])

  await userEvent.press(screen.getByText('Try again'))
  await waitFor(() => expect(routes()).toEqual(['MainTabs', 'Checkout']))
  expect(getRootState()?.routes[1]?.params).toEqual({
    screen: 'Checkout:Checkout',
    params: { checkoutId: 'c-1' },
  })
})

it('starts no checkout for the basket that has taken the place of an expired one, and says so', async () => {
  const { starts } = open(created(null))
  await signIn()
  const retry = await screen.findByText('Try again')
  // The failed attempt remembers "b-1". As the current basket is now "b-2", trying again gives up
  // the checkout instead of sending a second request.
  act(() => updateBasketId('b-2'))
  await userEvent.press(retry)
  expect(await screen.findByText(/basket is no longer available/)).toBeOnTheScreen()
  expect(routes()).toEqual(['MainTabs'])
  expect(starts()).toBe(1)
})

it('starts only one checkout, and opens it once no other page covers the sign-in prompt', async () => {
  // The real resolver is assigned only when the request reaches the backend. The test must
  // therefore wait for that request before it calls `answer`, or the call would have no effect.
  let answer: (value: ReturnType<typeof created>) => void = () => undefined
  const { starts } = open(() => new Promise((resolve) => (answer = resolve)))
  await signIn()
  // The second event arrives while the first start is still running and must be ignored.
  await signIn()
  await waitFor(() => expect(starts()).toBe(1))
  act(() => navigate('CustomerRegistration'))
  await act(async () => answer(created('c-1')))
  // The checkout exists by now, but opening it would replace a screen that is covered, so the
  // routes stay as they are.
  expect(routes()).toEqual(['MainTabs', 'Authentication', 'CustomerRegistration'])

  act(goBack)
  await waitFor(() => expect(routes()).toEqual(['MainTabs', 'Checkout']))
})

it('does not open the checkout if the sign-in prompt was closed meanwhile', async () => {
  let answer: (value: ReturnType<typeof created>) => void = () => undefined
  const { starts } = open(() => new Promise((resolve) => (answer = resolve)))
  await signIn()
  await waitFor(() => expect(starts()).toBe(1))
  // This removes the prompt from the stack, so the late answer has no screen left to replace.
  act(goBack)
  await act(async () => answer(created('c-1')))
  expect(routes()).toEqual(['MainTabs'])
})

it('opens the checkout before anything comes from an earlier basket, which waits until the checkout has closed', async () => {
  setUserData(aShopper())
  rememberEarlierBasket('user-1', 'b-0', false)
  let answerEarlier = () => {}
  const late = new Promise<void>((resolve) => (answerEarlier = resolve))
  // Answers by basket: "b-0" is the earlier one, holds tea and waits for `late`, while any other
  // basket holds soap and is answered at once.
  const { backend } = open(created('c-1'), async ({ body }) => {
    const { basketId: id } = (body as { variables: { basketId: string } }).variables
    if (id === 'b-0') await late
    const line = aBasketLine({ id: id === 'b-0' ? 'tea' : 'soap' })
    return { body: { data: { nativeBasket: aBasket({ id, items: [line] }) } } }
  })
  // Makes sure that the earlier basket is already being read when the shopper signs in, so that
  // the two processes overlap.
  await waitFor(() => expect(backend.variablesOf('GetBasket')).toContainEqual({ basketId: 'b-0' }))
  await signIn()
  await waitFor(() => expect(routes()).toEqual(['MainTabs', 'Checkout']))
  await act(async () => answerEarlier())
  // The earlier basket's contents have arrived, but adding them now would change the basket during
  // its checkout.
  expect(backend.sentTo('AddToBasket')).toEqual([])

  act(goBack)
  await waitFor(() => expect(backend.sentTo('AddToBasket')).toHaveLength(1))
  resetUserData()
})
