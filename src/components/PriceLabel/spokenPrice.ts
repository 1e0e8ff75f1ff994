import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'

type Price = Parameters<typeof formatAsPrice>[0]

const wasLabel = (price: string) => translateTemplate`The price before reduce was ${price}`
const priceLabel = (price: string) => translateTemplate`The price is ${price}`

/** What screen readers say for a price. */
export const spokenPrice = (price: Price): string => priceLabel(formatAsPrice(price))
/** What screen readers say for the price before a reduction. */
export const spokenEarlierPrice = (price: Price): string => wasLabel(formatAsPrice(price))
