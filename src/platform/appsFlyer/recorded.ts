import { harmless } from '../harmless'
import { record } from '../recorder'
import { createListeners } from '../store'

declare global {
  /** Set this before the app starts to simulate the campaign link that led to the app. */
  var campaignLink: string | undefined
}

type Options = { devKey: string; isDebug: boolean; appId: string; onDeepLinkListener: boolean }
export type DeepLink = { deepLinkStatus: string; data?: { deep_link_value?: string } }

const listeners = createListeners<DeepLink>()

/** Records the calls to the attribution service, which knows which campaign a shopper came from. */
export const appsFlyer = harmless({
  /** The service reports links from this call on. */
  initSdk(options: Options, _succeeded: () => void, _failed: (error: unknown) => void) {
    record('appsflyer', 'initSdk', { ...options, devKey: undefined })
    const link = globalThis.campaignLink
    listeners.notify(
      link ? { deepLinkStatus: 'FOUND', data: { deep_link_value: link } } : { deepLinkStatus: 'NOT_FOUND' },
    )
  },
  /** Returns the function that unsubscribes. */
  onDeepLink: listeners.subscribe,
  /**
   * Asks what a campaign's address stands for, as if it had opened the app. Resolves to undefined if the service does not
   * say.
   */
  async readLink(address: string): Promise<DeepLink | undefined> {
    record('appsflyer', 'performOnAppAttribution', address)
    const value = new URLSearchParams(address.split('?')[1]).get('deep_link_value')
    return value ? { deepLinkStatus: 'FOUND', data: { deep_link_value: value } } : undefined
  },
  /** Returns the function that unsubscribes. The listener is never called: only the real service has this data. */
  onInstallConversionData(_listener: (data: unknown) => void) {
    return (): void => undefined
  },
  logEvent: async (name: string, values: Record<string, unknown>) =>
    record('appsflyer', 'logEvent', name, values),
  setAdditionalData: (data: { region: string; language: string }) =>
    record('appsflyer', 'setAdditionalData', data),
})
