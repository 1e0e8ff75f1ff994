import { Image } from 'expo-image'
import { useEffect, useEffectEvent, useState } from 'react'
import { AppState } from 'react-native'
import { removeDecisionEventKeys } from '@/analytics/decisionTracking'
import { trackCountry, useBraze } from '@/analytics/identities'
import { whenQuiet } from '@/backend/whenQuiet'
import { onForeground } from '@/platform/onForeground'
import { usePermissions } from '@/hooks/usePermissions'
import { initAppsFlyer, initAppsFlyerDeeplinking } from '@/navigation/links/attributionLinks'
import { contentsquare } from '@/platform/contentsquare'
import { incomingLinks } from '@/platform/incomingLinks'
import { getLocales } from '@/regional/locales'
import { isProduction } from '@/utils/buildConfiguration'
import { useOnMount } from '@/utils/useOnMount'
import { decideOnMessaging } from './decideOnMessaging'

/**
 * Clears the pictures cached by the previous run. This must happen at once: otherwise the first page would show old
 * pictures, and then lose the ones it had just loaded.
 */
async function clearPictures() {
  await Image.clearDiskCache()
  await Image.clearMemoryCache()
}

/** Notices permissions that the shopper grants or revokes in the system's settings. */
function Permissions() {
  usePermissions()
  return null
}

/**
 * Starts the listeners that run for the app's whole life. It renders nothing, so its state changes re-render no page.
 */
export function OutsideServices() {
  const { createDeviceAlias } = useBraze()
  const [isQuiet, setQuiet] = useState(false)
  useOnMount(() => void whenQuiet().then(() => setQuiet(true)))

  const begin = useEffectEvent(() => {
    // The listener is added first, because the service may report a link as soon as it starts.
    const { deepLinkingCanceller, deferredDeepLinkingCanceller } = initAppsFlyerDeeplinking()
    if (isProduction()) initAppsFlyer()
    void clearPictures().catch(() => undefined)
    void decideOnMessaging(createDeviceAlias)
    contentsquare.optIn()
    const stops = [
      deepLinkingCanceller,
      deferredDeepLinkingCanceller,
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
  return isQuiet && <Permissions />
}
