import type { ContentCard } from '@/messages/messages'
import { harmless } from '../harmless'
import { record } from '../recorder'
import { listenToInbox, markInInbox, refreshInbox, setInboxReader, setInboxEnabled } from './inbox'
import { installId } from './installId'

declare global {
  /** Set this before the app starts to simulate a launch from a push message with this link. */
  var pushLink: string | undefined
}

/** The customer-messaging service, with just the calls that the app makes. */
export const messaging = harmless({
  enable() {
    record('braze', 'enableSDK')
    setInboxEnabled(true)
  },
  disable() {
    record('braze', 'disableSDK')
    setInboxEnabled(false)
  },
  /** Subscribes to the messages that show while the app is open. */
  subscribeToInAppMessages: () => record('braze', 'subscribeToInAppMessage'),
  changeUser(id: string) {
    record('braze', 'changeUser', id)
    setInboxReader({ user: id })
  },
  /** Forgets the shopper who has signed out, and fetches the messages that are meant for everybody. */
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
  /** Returns the link of the push message that launched the app. */
  getInitialUrl: async (): Promise<string | null> => globalThis.pushLink ?? null,
  /** Returns the id of this installation. */
  getInstallTrackingId: async (): Promise<string> => installId(),

  /** Calls the listener with the inbox's messages after each refresh. Returns the function that unsubscribes. */
  onCards: (tell: (cards?: ContentCard[]) => void): (() => void) => listenToInbox(tell),
  /** Resolves once the messages have come, or to false if they do not. */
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
