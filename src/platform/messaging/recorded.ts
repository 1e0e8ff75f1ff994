import type { ContentCard } from '@/messages/messages'
import { harmless } from '../harmless'
import { record } from '../recorder'
import { listenToInbox, markInInbox, refreshInbox, setInboxReader, switchInbox } from './inbox'
import { installId } from './installId'

declare global {
  /** Set before the app starts, it is the link of a push message whose press started it. */
  var pushLink: string | undefined
}

/** The customer-messaging service, with just the calls that the app makes. */
export const messaging = harmless({
  enable() {
    record('braze', 'enableSDK')
    switchInbox(true)
  },
  disable() {
    record('braze', 'disableSDK')
    switchInbox(false)
  },
  /** Messages that show while the app is open. */
  subscribeToInAppMessages: () => record('braze', 'subscribeToInAppMessage'),
  changeUser(id: string) {
    record('braze', 'changeUser', id)
    setInboxReader({ user: id })
  },
  /** Whoever it was told of has gone: it asks for the messages that are for everybody. */
  forgetUser() {
    record('braze', 'forgetUser')
    setInboxReader({ user: undefined })
  },
  setCustomUserAttribute(key: string, value: string) {
    record('braze', 'setCustomUserAttribute', key, value)
    if (key === 'user_country') setInboxReader({ country: value })
  },
  addAlias: (name: string, label: string) => record('braze', 'addAlias', name, label),
  requestPushPermission: (options: Record<'alert' | 'badge' | 'sound' | 'provisional', boolean>) =>
    record('braze', 'requestPushPermission', options),
  setPushSubscription: (type: 'optedin') => record('braze', 'setPushNotificationSubscriptionType', type),
  /** The link of the push message whose press started the app. */
  getInitialUrl: async (): Promise<string | null> => globalThis.pushLink ?? null,
  /** Names this installation. */
  getInstallTrackingId: async (): Promise<string> => installId(),

  /** Calls with the messages of the inbox each time that they were read anew. Returns how to stop. */
  onCards: (tell: (cards?: ContentCard[]) => void): (() => void) => listenToInbox(tell),
  /** Gives false when they could not be had, as far as the service tells. */
  refreshCards: (): Promise<boolean> => refreshInbox(),
  clickCard(id: string) {
    record('braze', 'logContentCardClicked', id)
    markInInbox({ id, as: 'clicked' })
  },
  dismissCard(id: string) {
    record('braze', 'logContentCardDismissed', id)
    markInInbox({ id, as: 'dismissed' })
  },
})
