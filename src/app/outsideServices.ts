import { Image } from 'expo-image'
import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { DecisionKeys } from '@/analytics/decisionKeys'
import { removeDecisionEventKeys } from '@/analytics/decisionTracking'
import { isOn, isOptimizelyReady, optimizely } from '@/analytics/experiments'
import { trackCountry, useBraze } from '@/analytics/identities'
import { whenQuiet } from '@/backend/whenQuiet'
import { onForeground } from '@/hooks/onForeground'
import { usePermissions } from '@/hooks/usePermissions'
import { initAppsFlyer, initAppsFlyerDeeplinking } from '@/navigation/links/attributionLinks'
import { contentsquare } from '@/platform/contentsquare'
import { incomingLinks } from '@/platform/incomingLinks'
import { messaging } from '@/platform/messaging'
import { getLocales } from '@/regional/locales'
import { isProduction } from '@/utils/buildConfiguration'
import { logError } from '@/utils/log'

/** Messaging is on until an experiment says otherwise. */
async function decideOnMessaging(createDeviceAlias: () => Promise<void>) {
  messaging.enable()
  await whenQuiet()
  try {
    if (!(await isOptimizelyReady())) return
    const decision = optimizely?.decide(DecisionKeys.ENABLE_BRAZE_SDK)
    if (!decision) return
    if (!isOn(DecisionKeys.ENABLE_BRAZE_SDK, decision)) return messaging.disable()
    messaging.enable()
    await createDeviceAlias()
    messaging.subscribeToInAppMessages()
  } catch (failure) {
    const error = (failure as Error).message
    logError({
      scope: 'Optimizely',
      message: 'Error getting decision from optimizely',
      error,
      meta: { errorMessage: error },
    })
  }
}

async function clearPictures() {
  await whenQuiet()
  await Image.clearDiskCache()
  await Image.clearMemoryCache()
}

/** What listens from the first moment of the app to its last. It draws nothing: what it notes is no news for a page. */
export function OutsideServices() {
  // Somebody has to notice a permission that was given or taken in the system's settings.
  usePermissions()
  const { createDeviceAlias } = useBraze()

  const begin = useEffectEvent(() => {
    // First the listener: a link may be reported at once.
    const stopDeeplinks = initAppsFlyerDeeplinking()
    if (isProduction()) initAppsFlyer()
    void clearPictures().catch(() => undefined)
    void decideOnMessaging(createDeviceAlias)
    contentsquare.optIn()
    const stops = [
      stopDeeplinks,
      incomingLinks.listen(contentsquare.handleUrl),
      onForeground(() => {
        const locales = getLocales()
        if (locales?.countryCode) trackCountry(locales.countryCode)
      }),
    ]
    const background = AppState.addEventListener('change', (state) => {
      if (state === 'background') void removeDecisionEventKeys()
    })
    return () => {
      stops.forEach((stop) => stop())
      background.remove()
    }
  })
  useEffect(() => begin(), [])
  return null
}
