import { harmless } from '../harmless'
import { record } from '../recorder'

const currencies = { GBP: 'GBP', EUR: 'EUR' } as const

/** The session-replay service. */
export const contentsquare = harmless({
  optIn: () => record('contentsquare', 'optIn'),
  /** Links of the service's own, by which its people look into a running app. */
  handleUrl: (url: string) => record('contentsquare', 'handleUrl', url),
  screenView: (name: string) => record('contentsquare', 'screenView', name),
  transaction: (value: number, currency: 'GBP' | 'EUR', id?: string | null) =>
    record('contentsquare', 'transaction', value, currency, id),
  sendDynamicVar: (key: string, value: string) => record('contentsquare', 'sendDynamicVar', key, value),
})

/** The service's own constant for a currency; it is told of no others than these. */
export const getContentSquareCurrency = (code: string) => (code === 'EUR' ? currencies.EUR : currencies.GBP)
