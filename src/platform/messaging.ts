import { harmless } from './harmless'
import { randomId } from './randomId'
import { record } from './recorder'
import { syncStore } from './syncStore'

declare global {
  /** Set before the app starts, it is the link of a push message whose press started it. */
  var pushLink: string | undefined
}

const INSTALL_ID_KEY = 'install-tracking-id'

/** The customer-messaging service, with just the calls that the app makes. */
export const messaging = harmless({
  enable: () => record('braze', 'enableSDK'),
  disable: () => record('braze', 'disableSDK'),
  /** Messages that show while the app is open. */
  subscribeToInAppMessages: () => record('braze', 'subscribeToInAppMessage'),
  changeUser: (id: string) => record('braze', 'changeUser', id),
  setCustomUserAttribute: (key: string, value: string) =>
    record('braze', 'setCustomUserAttribute', key, value),
  addAlias: (name: string, label: string) => record('braze', 'addAlias', name, label),
  requestPushPermission: (options: Record<'alert' | 'badge' | 'sound' | 'provisional', boolean>) =>
    record('braze', 'requestPushPermission', options),
  setPushSubscription: (type: 'optedin') => record('braze', 'setPushNotificationSubscriptionType', type),
  /** The link of the push message whose press started the app. */
  getInitialUrl: async (): Promise<string | null> => globalThis.pushLink ?? null,
  /** Names this installation. */
  async getInstallTrackingId(): Promise<string> {
    const store = syncStore('messaging')
    const known = store.getString(INSTALL_ID_KEY)
    if (known) return known
    const id = randomId()
    store.set(INSTALL_ID_KEY, id)
    return id
  },
})
