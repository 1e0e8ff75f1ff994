import { appsFlyer } from '@/platform/appsFlyer'
import { getAppsFlyerDevKey, getAppsFlyerIsDebug, getAppStoreId } from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'
import { getCampaignLink } from '../service/campaignLinks'
import { onceTabsStand, openLink } from '../service/openLink'
import { comesTwice } from './repeatedLink'

/** Opens the page that a campaign advertised. Returns a function that stops listening. */
export const initDeepLinking = (): (() => void) =>
  appsFlyer.onDeepLink((result) => {
    const link = getCampaignLink(result)
    if (link && !comesTwice(link, 'campaign')) onceTabsStand(() => void openLink(link))
  })

/**
 * Listens for the source of the installation, whose link also arrives as a deep link. Returns a function that stops
 * listening.
 */
export const initDeferredDeepLinking = (): (() => void) => appsFlyer.onInstallConversionData(() => undefined)

/** Call this before starting the service, which may report a link at once. */
export const initAppsFlyerDeeplinking = () => ({
  deepLinkingCanceller: initDeepLinking(),
  deferredDeepLinkingCanceller: initDeferredDeepLinking(),
})

export const initAppsFlyer = (): void =>
  appsFlyer.initSdk(
    {
      devKey: getAppsFlyerDevKey(),
      isDebug: getAppsFlyerIsDebug(),
      appId: getAppStoreId(),
      onDeepLinkListener: true,
    },
    () => undefined,
    (error) => logSink.error(`[AppsFlyer] Failed to initialize: ${String(error)}`),
  )
