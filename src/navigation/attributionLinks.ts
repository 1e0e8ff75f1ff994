import { appsFlyer } from '@/platform/appsFlyer'
import { getAppsFlyerDevKey, getAppsFlyerIsDebug } from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'
import { openLink } from './service/openLink'

/** The app's number in Apple's shop. */
const appId = '1000000000'

/** Opens the page that a campaign advertised; returns how to stop. To be called before the service is started. */
export const initAppsFlyerDeeplinking = (): (() => void) =>
  appsFlyer.onDeepLink(({ deepLinkStatus, data }) => {
    if (deepLinkStatus !== 'NOT_FOUND' && data?.deep_link_value) void openLink(data.deep_link_value)
  })

export const initAppsFlyer = (): void =>
  appsFlyer.initSdk(
    { devKey: getAppsFlyerDevKey(), isDebug: getAppsFlyerIsDebug(), appId, onDeepLinkListener: true },
    () => undefined,
    (error) => logSink.error(`[AppsFlyer] Failed to initialize: ${String(error)}`),
  )
