import { getSessionState } from '@/backend/session'
import type { Cookies } from '@/components/WebView/pageAccess'
import { auth0 } from '@/utils/identity'

/** Builds the cookies that tell the site the app's session and shopper. A value that cannot be read is sent empty. */
export async function accountCookies(): Promise<Cookies> {
  const session = await getSessionState().catch(() => null)
  const credentials = await auth0?.getCredentials().catch(() => null)
  return {
    JSESSIONID: session?.sessionId ?? '',
    user_cookie: session?.userCookie ?? '',
    mobileToken: credentials?.idToken ?? '',
  }
}
