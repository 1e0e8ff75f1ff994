import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { DecisionKeys } from '@/analytics/decisionKeys'
import { Text } from '@/components/Text/Text'
import { useLoyalty } from '@/loyalty/loyaltyState'
import { OCLSignUpStack } from '@/navigation/OCLSignUpStack'
import { getCurrentRouteName, navigate, navigationRef } from '@/navigation/service/navigationService'
import { setLinkRules } from '@/navigation/service/openLink'
import type { Answers } from '@/testing/fakeBackend'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { AuthenticationContext, defaultContext } from '@/utils/authentication'

const path = '/api/rest/ocl/signup'
const Root = createNativeStackNavigator()

const question = { __typename: 'OclFaq', id: '1', title: 'Is it free?', content: '' }
const answers = {
  GetOclFAQs: {
    body: {
      data: {
        cmsOclFAQs: { __typename: 'CmsOclFaqs', results: [question, { ...question, id: '2', title: null }] },
      },
    },
  },
}

/** Lets a test wait until the cards have been asked for. */
function Cards() {
  const { loadingOcl, areCardsKnown } = useLoyalty()
  return !loadingOcl && <Text>{areCardsKnown ? 'Cards known' : 'Cards unknown'}</Text>
}

function open(more: Answers, shopper = aShopper(), around = {}) {
  const flow = (
    <NavigationContainer
      ref={navigationRef}
      initialState={{ routes: [{ name: 'Home' }, { name: 'OCLSignUp' }] }}
    >
      <Root.Navigator screenOptions={{ headerShown: false }}>
        <Root.Screen name="Home">{() => <Text>Home</Text>}</Root.Screen>
        <Root.Screen name="OCLSignUp" component={OCLSignUpStack} />
      </Root.Navigator>
      <Cards />
    </NavigationContainer>
  )
  const user = { ...defaultContext, loading: false, user: shopper, ...around }
  const { backend } = renderApp(<AuthenticationContext value={user}>{flow}</AuthenticationContext>, {
    shopper,
    answers: { ...answers, ...more },
    flags: { [DecisionKeys.COMPOSER_OCL_LANDING_PAGE]: null },
  })
  return { backend, sent: () => backend.sentTo(path) }
}

const tick = () => fireEvent.press(screen.getByTestId('ocl-benefits-terms'))
const join = () => fireEvent.press(screen.getByTestId('ocl-benefits-screen-cta-touchable'))
const cardsOf = (...numbers: string[]) => ({
  body: { data: { oclCards: numbers.map((cardNumber) => ({ __typename: 'OclCard', cardNumber })) } },
})

it('signs up a shopper who accepts the terms, and then has them sign in again', async () => {
  const steps: string[] = []
  const step = (name: string) => async () => void steps.push(`${name} on ${getCurrentRouteName()}`)
  const { backend, sent } = open({ [path]: { body: {} } }, undefined, {
    logout: step('out'),
    initLogin: step('in'),
  })
  expect(await screen.findByText('Is it free?')).toBeOnTheScreen()
  expect(screen.getAllByTestId('ocl-benefits-screen-item')).toHaveLength(1)
  join()
  expect(sent()).toEqual([])
  tick()
  join()
  expect(await screen.findByTestId('ocl-sign-up-confirmation-title')).toBeOnTheScreen()
  expect(sent().map(({ method, body }) => [method, body])).toEqual([
    ['PUT', { email: 'ann@example.com', firstName: 'Ann', lastName: 'Fields', ochId: 'och-1' }],
  ])
  expect(JSON.stringify(await backend.told())).toContain('ocl_sign_up')

  fireEvent.press(screen.getByTestId('sign-out-button'))
  await waitFor(() => expect(steps).toEqual(['out on OCLSignUp:OCLSignUpConfirmation', 'in on Home']))
})

it('shows an error if the shopper has no customer number', async () => {
  const { sent } = open({}, aShopper({ ochId: null }))
  tick()
  join()
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
  expect(sent()).toEqual([])
})

const welcome = 'OCLSignUp:OCLSignUpConfirmation'

const unread = { body: { errors: [{ message: 'Try later' }] } }
const lost = { status: 500 }
const refused = { status: 409 }
const empty = { body: 'null' }
const fromProxy = { status: 403, headers: { 'session-id': '' } }

it.each([
  ['stays on the form if the request fails', cardsOf(), lost, cardsOf(), 'form'],
  ['stays on the form after an empty answer', cardsOf(), empty, cardsOf(), 'form'],
  ['shows the welcome page if only the answer was lost', cardsOf(), lost, cardsOf('630'), 'welcome'],
  [
    "shows the welcome page if a proxy's refusal hides a success",
    cardsOf(),
    fromProxy,
    cardsOf('630'),
    'welcome',
  ],
  ['opens the card of a member whose sign-up is refused', unread, refused, cardsOf('630'), 'card'],
  [
    'opens the card, not the welcome page, if a card appears after a refusal',
    cardsOf(),
    refused,
    cardsOf('630'),
    'card',
  ],
  [
    'opens the card, not the welcome page, if the card may be an old one',
    unread,
    lost,
    cardsOf('630'),
    'card',
  ],
])('%s', async (_, before, answer, after, end) => {
  const followed = jest.fn()
  setLinkRules(followed)
  let hasSent = false
  const { backend, sent } = open({
    GetUserOCLCards: () => (hasSent ? after : before),
    GetUserOclPoints: { body: { data: { oclPoints: null } } },
    [path]: () => {
      hasSent = true
      return answer
    },
  })
  await screen.findByText(before === unread ? 'Cards unknown' : 'Cards known')
  tick()
  join()
  expect(await screen.findByText(end === 'welcome' ? 'Sign out' : 'Failed')).toBeOnTheScreen()
  expect(getCurrentRouteName()).toBe(end === 'welcome' ? welcome : 'OCLSignUp:OCLSignUp')
  expect(followed).toHaveBeenCalledTimes(end === 'card' ? 1 : 0)
  expect(JSON.stringify(await backend.told()).includes('"ocl_sign_up"')).toBe(end === 'welcome')
  expect(sent()).toHaveLength(1)
  setLinkRules(undefined)
})

it('says nothing of a failure once it has led a member to their card', async () => {
  setLinkRules(() => navigate('Home'))
  let hasSent = false
  open({
    GetUserOCLCards: () => cardsOf(...(hasSent ? ['630'] : [])),
    GetUserOclPoints: { body: { data: { oclPoints: null } } },
    [path]: () => {
      hasSent = true
      return refused
    },
  })
  await screen.findByText('Cards known')
  tick()
  join()
  await waitFor(() => expect(getCurrentRouteName()).toBe('Home'))
  await act(() => new Promise((later) => setTimeout(later, 50)))
  expect(screen.queryByText('Something went wrong')).toBeNull()
  setLinkRules(undefined)
})

it('opens the card of a member instead of signing up again', async () => {
  const followed = jest.fn()
  setLinkRules(followed)
  const { backend, sent } = open({
    GetUserOCLCards: cardsOf('630'),
    GetUserOclPoints: { body: { data: { oclPoints: null } } },
  })
  await waitFor(() => expect(backend.sent.map(({ name }) => name)).toContain('GetUserOclPoints'))
  await screen.findByText('Is it free?')
  tick()
  join()
  expect(followed.mock.calls).toEqual([[expect.stringContaining('my-account/orchard-club'), false]])
  expect([sent(), getCurrentRouteName()]).toEqual([[], 'OCLSignUp:OCLSignUp'])
  setLinkRules(undefined)
})
