import { createContext, use } from 'react'
import { asyncNoop } from './noop'

export type Credentials = {
  accessToken: string
  expiresIn: number
  tokenType: string
  idToken?: string
  refreshToken?: string
}

/** What the app asks of the identity provider. */
export type IdentityOperations = {
  authorize(loginHint?: string): Promise<Credentials>
  /**
   * Renews an id token that has run out, or that the backend has refused. Null when nobody is signed in; nothing when
   * that cannot be told now.
   */
  getCredentials(refusedToken?: string): Promise<Credentials | null | undefined>
  clearCredentialsAndAuthSession(): Promise<void>
  clearCredentials(): Promise<void>
}

export const Auth0Context = createContext<IdentityOperations>({
  authorize: asyncNoop({ accessToken: '', expiresIn: 0, tokenType: '' }),
  getCredentials: asyncNoop(),
  clearCredentialsAndAuthSession: asyncNoop(),
  clearCredentials: asyncNoop(),
})
export const useAuth0Client = (): IdentityOperations => use(Auth0Context)

/** The same for code that is no component. Empty until the provider has rendered: read it at each use. */
export let auth0: IdentityOperations | undefined
export const publishAuth0 = (operations: IdentityOperations): void => {
  auth0 = operations
}
