import { harmless } from '../harmless'
import { record } from '../recorder'

declare global {
  /** Set before the app starts, it is the link of the campaign that led to the app. */
  var campaignLink: string | undefined
}

type Options = { devKey: string; isDebug: boolean; appId: string; onDeepLinkListener: boolean }
type DeepLink = { deepLinkStatus: string; data?: { deep_link_value?: string } }

const listeners = new Set<(link: DeepLink) => void>()

/** The service that knows which campaign a shopper came from. */
export const appsFlyer = harmless({
  /** From now on it reports links. */
  initSdk(options: Options, _succeeded: () => void, _failed: (error: unknown) => void) {
    record('appsflyer', 'initSdk', { ...options, devKey: undefined })
    const link = globalThis.campaignLink
    listeners.forEach((report) =>
      report(
        link ? { deepLinkStatus: 'FOUND', data: { deep_link_value: link } } : { deepLinkStatus: 'NOT_FOUND' },
      ),
    )
  },
  /** Returns how to stop. */
  onDeepLink(listener: (link: DeepLink) => void) {
    listeners.add(listener)
    return (): void => void listeners.delete(listener)
  },
  /** Returns how to stop. Only the real service knows where an installation came from. */
  onInstallConversionData(_listener: (data: unknown) => void) {
    return (): void => undefined
  },
  logEvent: async (name: string, values: Record<string, unknown>) =>
    record('appsflyer', 'logEvent', name, values),
  setAdditionalData: (data: { region: string; language: string }) =>
    record('appsflyer', 'setAdditionalData', data),
})
