import type { Updates } from './types'

/** A web page always loads the latest version, so there are no updates to fetch. */
export const updates: Updates = {
  metadata: async () => null,
  sync: async (_deploymentKey, onStatus) => onStatus('up to date'),
}
