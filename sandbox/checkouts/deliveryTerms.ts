import type { Site } from '../regions/sites'

type DeliveryTerms = { standard: number; nextDay: number; freeFrom: number }

const terms: Record<string, DeliveryTerms> = {
  IE: { standard: 4.49, nextDay: 6.99, freeFrom: 35 },
  NL: { standard: 3.95, nextDay: 5.95, freeFrom: 30 },
}

/** The amounts are in the site's currency. Texts and baskets both read them here, so they always agree. */
export const deliveryTermsOf = ({ countryCode }: Site) =>
  terms[countryCode] ?? { standard: 3.49, nextDay: 4.99, freeFrom: 25 }
