import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, screen, waitFor } from '@testing-library/react-native'
import { updateBasketId } from '@/basket/currentBasket'
import { eventBus } from '@/events/eventBus'
import { getRootState, goBack, navigate, navigationRef } from '@/navigation/service/navigationService'
import type { Answers } from '@/testing/fakeBackend'
import { aBasket, aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { AuthenticationPrompt } from './AuthenticationPrompt'

const Stack = createNativeStackNavigator()
const Elsewhere = () => null

const created = (id: string | null) => ({
  body: { data: { createCheckout: { __typename: 'Checkout', id, customer: null } } },
})

function open(answer: Answers[string]) {
  const { backend } = renderApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="MainTabs">{Elsewhere}</Stack.Screen>
        <Stack.Screen name="Authentication" component={AuthenticationPrompt} />
        <Stack.Screen name="CustomerRegistration">{Elsewhere}</Stack.Screen>
        <Stack.Screen name="Checkout">{Elsewhere}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    {
      answers: {
        CreateCheckout: answer,
        GetBasket: { body: { data: { nativeBasket: aBasket({ id: 'b-1' }) } } },
      },
    },
  )
  act(() => {
    updateBasketId('b-1')
    navigate('Authentication')
  })
  return () => backend.sent.filter(({ name }) => name === 'CreateCheckout').length
}
const signIn = () => act(async () => eventBus.emit('userLoggedIn', aShopper()))
const routes = () => getRootState()?.routes.map(({ name }) => name)

it('says that the checkout could not be started, and starts it with the next sign-in', async () => {
  const answers = [created(null), created('c-1')]
  open(() => answers.shift() ?? {})
  await signIn()
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
  expect(routes()).toEqual(['MainTabs', 'Authentication'])

  await signIn()
  await waitFor(() => expect(routes()).toEqual(['MainTabs', 'Checkout']))
  expect(getRootState()?.routes[1]?.params).toEqual({
    screen: 'Checkout:Checkout',
    params: { checkoutId: 'c-1' },
  })
})

it('starts one checkout, and opens it when the prompt lies on top again', async () => {
  let answer: (value: ReturnType<typeof created>) => void = () => undefined
  const starts = open(() => new Promise((resolve) => (answer = resolve)))
  await signIn()
  await signIn()
  await waitFor(() => expect(starts()).toBe(1))
  act(() => navigate('CustomerRegistration'))
  await act(async () => answer(created('c-1')))
  expect(routes()).toEqual(['MainTabs', 'Authentication', 'CustomerRegistration'])

  act(goBack)
  await waitFor(() => expect(routes()).toEqual(['MainTabs', 'Checkout']))
})

it('opens nothing once the prompt has been closed', async () => {
  let answer: (value: ReturnType<typeof created>) => void = () => undefined
  const starts = open(() => new Promise((resolve) => (answer = resolve)))
  await signIn()
  await waitFor(() => expect(starts()).toBe(1))
  act(goBack)
  await act(async () => answer(created('c-1')))
  expect(routes()).toEqual(['MainTabs'])
})
