import { holdDecisions } from '@/analytics/decisionTracking'
import { initOptimizely, optimizely } from '@/analytics/experiments'
import { device } from '@/platform/device'
import manifest from '@/platform/manifest.json'
import { getLocales } from '@/regional/locales'
import { getUniqueId } from '@/utils/device'

/** Creates the experiments client, which then fetches the flags. */
export function beginExperiments(): void {
  const client = initOptimizely()
  holdDecisions(client)
  const id = getUniqueId()
  const locales = getLocales()
  // The user is set this early because a first start waits for flags before it renders anything.
  void client.setUser({
    id,
    attributes: {
      id,
      version: manifest.version,
      appName: `${manifest.displayName} ${device.os === 'ios' ? 'iOS' : 'Android'}`,
      osVersion: device.systemVersion,
      platform: device.os,
      deviceModel: device.modelId,
      // The country is stored from the last start. A flag that depends on it must not change after the tabs render.
      ...(locales && { country: locales.countryCode }),
    },
  })
}

/** Asks for the flags again if they could not be fetched. The client itself would wait for minutes. */
export function askForFlagsAgain(): void {
  if (!optimizely || optimizely.getOptimizelyConfig()) return
  void optimizely.close()
  beginExperiments()
}
