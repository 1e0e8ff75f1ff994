/*
 * Runs the composer's screens in a real navigator and follows their requests through one session:
 * none before the session is checked, one for the guest, another after a sign-in, then those of a
 * second page. The token events drive the state in `idToken.ts`. The steps build on each other, so
 * their order matters.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, screen, waitFor } from '@testing-library/react-native'
import { eventBus } from '@/events/eventBus'
import { navigate, navigationRef } from '@/navigation/service/navigationService'
import { renderApp } from '@/testing/renderApp'
import { ComposerScreen } from './ComposerScreen'
import { followIdToken } from './idToken'

const Stack = createNativeStackNavigator()
const Pages = () => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator>
      <Stack.Screen name="Home:Home" component={ComposerScreen} initialParams={{ path: '' }} />
      <Stack.Screen name="Region" component={ComposerScreen} initialParams={{ path: 'region' }} />
    </Stack.Navigator>
  </NavigationContainer>
)

const page = (name: string, ...widgets: unknown[]) => ({ body: { layout: { name, widgets } } })
/**
 * An unsigned token will do, because `jwtDecode` reads only the middle part and checks no
 * signature.
 */
const emma = ['', Buffer.from(JSON.stringify({ sub: 'emma' })).toString('base64url'), ''].join('.')

/**
 * These steps share one test in a file of its own, because the shopper whose layouts are shown is module state that is
 * never reset.
 */
it('fetches a page once the session is checked, and again when the shopper changes', async () => {
  followIdToken()
  // The test ID of its child starts with the analytics name, as in "start-container", while the
  // widget beside it uses the layout's name, as in "home-page-container".
  const frame = { name: 'screen', properties: { analyticsName: 'Start' }, children: [{ name: 'container' }] }
  const { backend } = renderApp(<Pages />, {
    answers: {
      '/api/composer': page('Home Page', frame, { name: 'container' }),
      '/api/composer/region': page('Region', frame),
    },
  })
  expect(screen.getByTestId('screen-overlay-loader')).toBeOnTheScreen()
  const asked = () => backend.sent.filter(({ url }) => url.includes('composer')).map(({ url }) => url)
  expect(asked()).toEqual([])

  act(() => eventBus.emit('refetchLayoutOnIdTokenChange'))
  expect(await screen.findByTestId('home-page-screen')).toBeOnTheScreen()
  // Both the page's own widget and the one on top of it are rendered.
  expect(screen.getByTestId('start-container')).toBeOnTheScreen()
  expect(screen.getByTestId('home-page-container')).toBeOnTheScreen()
  expect(asked()).toHaveLength(1)

  // There is no token again, so this is still the same guest and nothing is fetched.
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange'))
  expect(asked()).toHaveLength(1)
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange', emma))
  // The shopper is part of the query key, so the guest's page goes at once and the new shopper
  // does not see it meanwhile.
  expect(screen.queryByTestId('start-container')).not.toBeOnTheScreen()
  await waitFor(() => expect(asked()).toHaveLength(2))
  expect(await screen.findByTestId('start-container')).toBeOnTheScreen()

  act(() => navigate('Region'))
  expect(await screen.findByTestId('region-screen')).toBeOnTheScreen()
  const whenAsked = jest.fn()
  await act(async () => eventBus.emit('refetchLayout', whenAsked))
  expect(whenAsked).toHaveBeenCalledTimes(1)
  // The first two requests were for Home. Both later ones are for Region, so Home, which stays in
  // the stack beneath, was not fetched again.
  expect(asked().slice(2)).toEqual([
    expect.stringMatching(/composer\/region$/),
    expect.stringMatching(/composer\/region$/),
  ])

  const views = (await backend.told()).filter(([call]) => call === 'contentsquare screenView')
  expect(views[0]).toEqual(['contentsquare screenView', 'Start'])
})
