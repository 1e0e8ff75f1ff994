import { record } from './recorder'

const currencies = { GBP: 'GBP', EUR: 'EUR' } as const

/** The session-replay service. */
export const contentsquare = {
  screenView: (name: string) => record('contentsquare', 'screenView', name),
}

/** The service's own constant for a currency; it is told of no others than these. */
export const getContentSquareCurrency = (code: string) => (code === 'EUR' ? currencies.EUR : currencies.GBP)
