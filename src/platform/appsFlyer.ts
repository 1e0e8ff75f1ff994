import { record } from './recorder'

export const appsFlyer = {
  logEvent: async (name: string, values: Record<string, unknown>) =>
    record('appsflyer', 'logEvent', name, values),
}
