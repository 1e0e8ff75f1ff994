/*
 * Checks the cookies built from session and credentials, both when these can be read and when
 * reading fails.
 */
import { setSessionStatePartial } from '@/backend/session'
import * as session from '@/backend/session'
import { publishAuth0, type IdentityOperations } from '@/utils/identity'
import { accountCookies } from './accountCookies'

const identity = (getCredentials: () => Promise<unknown>) =>
  publishAuth0({ getCredentials } as unknown as IdentityOperations)

it('puts session and sign-in token into the cookies, or empty texts if they cannot be read', async () => {
  identity(async () => ({ idToken: 'token' }))
  // A stored null must also become an empty text.
  await setSessionStatePartial({ sessionId: 's1', userCookie: null })
  expect(await accountCookies()).toEqual({ JSESSIONID: 's1', user_cookie: '', mobileToken: 'token' })

  // Both sources fail together here, and the result still resolves because each read catches its
  // own failure.
  identity(() => Promise.reject(new Error('Locked')))
  jest.spyOn(session, 'getSessionState').mockRejectedValueOnce(new Error('Locked'))
  expect(await accountCookies()).toEqual({ JSESSIONID: '', user_cookie: '', mobileToken: '' })
})
