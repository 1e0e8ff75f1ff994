import { createContext, use } from 'react'
import { asyncNoop } from './noop'

export type Credentials = {
  accessToken: string
  expiresIn: number
  tokenType: string
  idToken?: string
  refreshToken?: string
  /** The device's time in milliseconds when these were asked for. Records of earlier versions lack it. */
  requestedAt?: number
}

/** The operations that the app needs from the identity provider. */
export type IdentityOperations = {
  /** Opens the sign-in page. `onReturn` is called when it has closed, which is not yet the end of the sign-in. */
  authorize(loginHint?: string, onReturn?: () => void): Promise<Credentials>
  /**
   * Returns what `authorize` would still have to do if a sign-in page answers when the app no longer waits for it. The
   * result is undefined if the page's address answers no sign-in of the last minutes.
   */
  findLateSignIn(address: string): Promise<((onReturn?: () => void) => Promise<Credentials>) | undefined>
  /**
   * Returns the credentials, after renewing an id token that has expired or that the backend has refused. The result is
   * null when nobody is signed in, and undefined when that cannot be determined right now.
   */
  getCredentials(refusedToken?: string): Promise<Credentials | null | undefined>
  clearCredentialsAndAuthSession(): Promise<void>
  clearCredentials(): Promise<void>
}

export const Auth0Context = createContext<IdentityOperations>({
  authorize: asyncNoop({ accessToken: '', expiresIn: 0, tokenType: '' }),
  findLateSignIn: asyncNoop(),
  getCredentials: asyncNoop(),
  clearCredentialsAndAuthSession: asyncNoop(),
  clearCredentials: asyncNoop(),
})
export const useAuth0Client = (): IdentityOperations => use(Auth0Context)

/**
 * Offers the operations to code outside components. It is undefined until the provider has rendered, so read it at each
 * use.
 */
export let auth0: IdentityOperations | undefined
export const publishAuth0 = (operations: IdentityOperations): void => {
  auth0 = operations
}
