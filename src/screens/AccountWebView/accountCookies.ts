import { getSessionState } from '@/backend/session'
import type { Cookies } from '@/components/WebView/pageAccess'
import { auth0 } from '@/utils/identity'

/** By these the site knows the app's session and who is signed in. What cannot be read goes out empty. */
export async function accountCookies(): Promise<Cookies> {
  const session = await getSessionState().catch(() => null)
  const credentials = await auth0?.getCredentials().catch(() => null)
  return {
    JSESSIONID: session?.sessionId ?? '',
    user_cookie: session?.userCookie ?? '',
    mobileToken: credentials?.idToken ?? '',
  }
}
