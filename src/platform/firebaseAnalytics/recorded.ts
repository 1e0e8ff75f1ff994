import { record } from '../recorder'

/** Firebase Analytics, with just the calls that the app makes. A refused call rejects. */
export const firebaseAnalytics = {
  logEvent: async (name: string, params?: Record<string, unknown>) =>
    record('firebase', 'logEvent', name, params),
  logScreenView: async (params: { screen_name: string }) => record('firebase', 'logScreenView', params),
  setUserId: async (id: string | null) => record('firebase', 'setUserId', id),
  setUserProperty: async (name: string, value: string | null) =>
    record('firebase', 'setUserProperty', name, value),
}
