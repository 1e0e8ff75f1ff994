import { createContext, use } from 'react'
import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { asyncNoop } from './noop'

/** What the registration form sends; the backend refuses it with an `errorMessage` for the form. */
export type RegisterCustomerPayload = {
  signupDetails: { email: string; firstName: string; lastName: string; password: string }
  loyalty: { preference: 'OPT_IN' | 'ALREADY_JOINED' | 'OPT_OUT' }
  userPreferences: {
    marketingPreferences: { email: boolean; sms: boolean }
    consentPreferences: { privacyPolicy: boolean }
  }
}
export type RegisterCustomerAnswer = { email: string; wasGuest: boolean }

export type Authentication = {
  /** True while a check, login, registration or logout is under way, and at start. */
  loading: boolean
  user: UserData | null
  /**
   * True when a session exists but its user could not be fetched. The shopper is not a guest then, whatever `user` is.
   */
  isUnanswered: boolean
  isLoggedIn: boolean
  initLogin(loginHint?: string): Promise<void>
  initRegistration(email?: string): Promise<void>
  refreshAuth(): Promise<void>
  logout(onLoggedOut?: () => void): Promise<void>
  register(payload: RegisterCustomerPayload): Promise<RegisterCustomerAnswer>
}

export const defaultContext: Authentication = {
  loading: true,
  user: null,
  isUnanswered: false,
  isLoggedIn: false,
  initLogin: asyncNoop(),
  initRegistration: asyncNoop(),
  refreshAuth: asyncNoop(),
  logout: asyncNoop(),
  register: asyncNoop({ email: '', wasGuest: false }),
}

export const AuthenticationContext = createContext(defaultContext)
export const useAuthentication = (): Authentication => use(AuthenticationContext)
