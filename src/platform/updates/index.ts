import * as ExpoUpdates from 'expo-updates'
import type { UpdateMetadata, Updates } from './types'

const text = (value: unknown) => (typeof value === 'string' ? value : '')

/** The label and the description are written into the manifest's `extra` when an update is published. */
function describe(manifest: Partial<ExpoUpdates.Manifest> | undefined): UpdateMetadata | null {
  const extra = (manifest as { extra?: { expoClient?: { extra?: Record<string, unknown> } } })?.extra
    ?.expoClient?.extra
  const label = text(extra?.updateLabel)
  if (!label) return null
  return { label, description: text(extra?.updateDescription), appVersion: text(ExpoUpdates.runtimeVersion) }
}

let pending: UpdateMetadata | null = null

export const updates: Updates = {
  async metadata(which) {
    if (which === 'pending') return pending
    return ExpoUpdates.isEmbeddedLaunch ? null : describe(ExpoUpdates.manifest)
  },

  async sync(deploymentKey, onStatus) {
    if (!ExpoUpdates.isEnabled) return onStatus('up to date')
    try {
      if (deploymentKey) await ExpoUpdates.setExtraParamAsync('deployment-key', deploymentKey)
      onStatus('checking for an update')
      const found = await ExpoUpdates.checkForUpdateAsync()
      // A bad update is withdrawn by a rollback to the embedded bundle, which does not count as "available".
      if (!found.isAvailable && !found.isRollBackToEmbedded) return onStatus('up to date')
      onStatus('downloading the update')
      const fetched = await ExpoUpdates.fetchUpdateAsync()
      onStatus('installing the update')
      pending = fetched.isNew ? describe(fetched.manifest) : null
      onStatus('update installed')
    } catch {
      onStatus('unknown error')
    }
  },
}
