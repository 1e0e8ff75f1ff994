/*
 * Checks the account pages that are shown in a web view: what address and cookies they get, and
 * what happens when the shopper leaves them. The first test goes through the whole app with a
 * stored session, and the second replaces the authentication context to count refreshes.
 */
import { act, screen } from '@testing-library/react-native'
import { setSessionStatePartial } from '@/backend/session'
import { WebViewAuth } from '@/composer/widgets/WebViewAuth/WebViewAuth'
import { goBack, navigate, navigationRef } from '@/navigation/service/navigationService'
import { RegionConfigProvider } from '@/regional/regionConfig'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { AuthenticationContext, defaultContext } from '@/utils/authentication'
import { publishAuth0, type IdentityOperations } from '@/utils/identity'
import { WebviewAddresses } from './WebviewAddresses'

const page = () => screen.findByTestId('account-webview', { includeHiddenElements: true })

it('opens the web page of subscriptions signed in, and reloads it when the shopper returns', async () => {
  // Credentials and session must be in place before rendering, because the page reads its cookies
  // once, on mount.
  publishAuth0({ getCredentials: async () => ({ idToken: 'token' }) } as unknown as IdentityOperations)
  await setSessionStatePartial({ sessionId: 'session-1' })
  renderApp(
    <RegionConfigProvider regionConfig={{ sitePrefix: 'https://shop.example' }}>
      {stackOf({ 'Account:Subscriptions': WebviewAddresses, 'Account:Settings': null })}
    </RegionConfigProvider>,
    { shopper: aShopper() },
  )
  const first = await page()
  expect(first.props).toMatchObject({
    source: { uri: 'https://shop.example/my-account/subscriptions' },
    incognito: true,
    injectedJavaScript: expect.stringContaining('.account-nav'),
  })
  // The three values come from different sources: the language, the stored session and the
  // identity credentials.
  for (const cookie of ['locale=en', 'JSESSIONID=session-1', 'mobileToken=token'])
    expect(first.props.injectedJavaScriptBeforeContentLoaded).toContain(cookie)

  // Leaving and returning are separate steps, so that the loss of focus is rendered in between. It
  // changes the key of the web view, which unmounts the first instance; the one found at the end
  // is new.
  await act(async () => navigate('Account:Settings'))
  await act(async () => goBack())
  expect(first).not.toBeOnTheScreen()
  expect(await page()).toBeOnTheScreen()
})

it.each([
  ['the subscriptions', WebviewAddresses],
  ['"My Details"', () => <WebViewAuth properties={{ uri: 'my-account/my-details/view' }} />],
])('reads the shopper again after the web page of %s, which may have changed them', async (_, Page) => {
  const refreshAuth = jest.fn(async () => undefined)
  const signedIn = { ...defaultContext, loading: false, isLoggedIn: true, user: aShopper(), refreshAuth }
  renderApp(
    <AuthenticationContext value={signedIn}>
      {stackOf({ 'Account:Account': null, Page })}
    </AuthenticationContext>,
  )
  await act(async () => navigationRef.navigate('Page'))
  // Calls made before this point are dropped, so the count below covers only the leaving of the
  // page.
  refreshAuth.mockClear()
  await act(async () => goBack())
  expect(refreshAuth).toHaveBeenCalledTimes(1)
})
