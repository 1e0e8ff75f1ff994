import { Image } from 'expo-image'
import { useEffect, useEffectEvent, useState } from 'react'
import { AppState } from 'react-native'
import { removeDecisionEventKeys } from '@/analytics/decisionTracking'
import { trackCountry, useBraze } from '@/analytics/identities'
import { whenQuiet } from '@/backend/whenQuiet'
import { onForeground } from '@/hooks/onForeground'
import { usePermissions } from '@/hooks/usePermissions'
import { initAppsFlyer, initAppsFlyerDeeplinking } from '@/navigation/links/attributionLinks'
import { contentsquare } from '@/platform/contentsquare'
import { incomingLinks } from '@/platform/incomingLinks'
import { getLocales } from '@/regional/locales'
import { isProduction } from '@/utils/buildConfiguration'
import { useOnMount } from '@/utils/useOnMount'
import { decideOnMessaging } from './decideOnMessaging'

/** Those of the last time. At once: later the first page would show them, and lose those that it has just loaded. */
async function clearPictures() {
  await Image.clearDiskCache()
  await Image.clearMemoryCache()
}

/** Notices what was given or taken in the system's settings. */
function Permissions() {
  usePermissions()
  return null
}

/** What listens from the first moment of the app to its last. It draws nothing: what it notes is no news for a page. */
export function OutsideServices() {
  const { createDeviceAlias } = useBraze()
  const [isQuiet, setQuiet] = useState(false)
  useOnMount(() => void whenQuiet().then(() => setQuiet(true)))

  const begin = useEffectEvent(() => {
    // First the listener: a link may be reported at once.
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
