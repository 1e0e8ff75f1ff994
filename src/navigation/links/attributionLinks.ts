import { appsFlyer } from '@/platform/appsFlyer'
import { getAppsFlyerDevKey, getAppsFlyerIsDebug, getAppStoreId } from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'
import { openLink } from '../service/openLink'

/** What the attribution service reports about the campaign that led here. */
type DeepLinkResult = { deepLinkStatus?: string; data?: { deep_link_value?: unknown } }

/** The campaign's link, for `openLink`. A status of failure may come with one, too. */
export function getCampaignLink({ deepLinkStatus, data }: DeepLinkResult): string | undefined {
  const link = data?.deep_link_value
  return deepLinkStatus !== 'NOT_FOUND' && typeof link === 'string' && link ? link : undefined
}

/** Opens the page that a campaign advertised; returns how to stop. */
export const initDeepLinking = (): (() => void) =>
  appsFlyer.onDeepLink((result) => {
    const link = getCampaignLink(result)
    if (link) void openLink(link)
  })

/** Listens for where the installation came from; returns how to stop. Its link, if any, arrives as a deep link too. */
export const initDeferredDeepLinking = (): (() => void) => appsFlyer.onInstallConversionData(() => undefined)

/** To be called before the service is started, which may report a link at once. */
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
