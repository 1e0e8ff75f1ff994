import type { Updates } from './types'

/** A page is as new as its server. */
export const updates: Updates = {
  metadata: async () => null,
  sync: async (_deploymentKey, onStatus) => onStatus('up to date'),
}
