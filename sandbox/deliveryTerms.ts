import type { Site } from './sites'

type DeliveryTerms = { standard: number; nextDay: number; freeFrom: number }

const terms: Record<string, DeliveryTerms> = {
  IE: { standard: 4.49, nextDay: 6.99, freeFrom: 35 },
  NL: { standard: 3.95, nextDay: 5.95, freeFrom: 30 },
}

/** In the site's currency. What texts promise and baskets charge are the same figures. */
export const deliveryTermsOf = ({ countryCode }: Site) =>
  terms[countryCode] ?? { standard: 3.49, nextDay: 4.99, freeFrom: 25 }
