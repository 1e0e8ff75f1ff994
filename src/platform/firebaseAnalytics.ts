import { record } from './recorder'

/** Firebase Analytics, with just the calls that the app makes. A refused event rejects. */
export const firebaseAnalytics = {
  logEvent: async (name: string, params?: Record<string, unknown>) =>
    record('firebase', 'logEvent', name, params),
  logScreenView: async (params: { screen_name: string }) => record('firebase', 'logScreenView', params),
}
