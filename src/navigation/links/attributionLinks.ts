import { appsFlyer } from '@/platform/appsFlyer'
import { getAppsFlyerDevKey, getAppsFlyerIsDebug } from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'
import { openLink } from '../service/openLink'

/** The app's number in Apple's shop. */
const appId = '1000000000'

/** What the attribution service reports about the campaign that led here. */
type DeepLinkResult = { deepLinkStatus?: string; data?: { deep_link_value?: unknown } }

/** The campaign's link, for `openLink`. A status of failure may come with one, too. */
export function getCampaignLink({ deepLinkStatus, data }: DeepLinkResult): string | undefined {
  const link = data?.deep_link_value
  return deepLinkStatus !== 'NOT_FOUND' && typeof link === 'string' && link ? link : undefined
}

/** Opens the page that a campaign advertised; returns how to stop. To be called before the service is started. */
export const initAppsFlyerDeeplinking = (): (() => void) =>
  appsFlyer.onDeepLink((result) => {
    const link = getCampaignLink(result)
    if (link) void openLink(link)
  })

export const initAppsFlyer = (): void =>
  appsFlyer.initSdk(
    { devKey: getAppsFlyerDevKey(), isDebug: getAppsFlyerIsDebug(), appId, onDeepLinkListener: true },
    () => undefined,
    (error) => logSink.error(`[AppsFlyer] Failed to initialize: ${String(error)}`),
  )
