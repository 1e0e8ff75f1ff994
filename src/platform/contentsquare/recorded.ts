import { harmless } from '../harmless'
import { record } from '../recorder'

const currencies = { GBP: 'GBP', EUR: 'EUR' } as const

/** The session-replay service. */
export const contentsquare = harmless({
  optIn: () => record('contentsquare', 'optIn'),
  /** Handles the service's own links, which its tools use to inspect a running app. */
  handleUrl: (url: string) => record('contentsquare', 'handleUrl', url),
  screenView: (name: string) => record('contentsquare', 'screenView', name),
  transaction: (value: number, currency: 'GBP' | 'EUR', id?: string | null) =>
    record('contentsquare', 'transaction', value, currency, id),
  sendDynamicVar: (key: string, value: string) => record('contentsquare', 'sendDynamicVar', key, value),
})

/** Returns the service's constant for a currency. Anything but euros is reported as pounds. */
export const getContentSquareCurrency = (code: string) => (code === 'EUR' ? currencies.EUR : currencies.GBP)
