import { chance } from '../core/chance'
import type { Words } from '../core/words'

/** range.txt can give a line one of these states. All other articles get theirs by seeded chance. */
export const stocks = {
  'few-left': { status: 'LOWINSTOCK' },
  /** Shown as in stock, but the last ones go just before they are added. */
  'gone-on-adding': { status: 'INSTOCK' },
  /** Shown as in stock, but sells out once the shopper is at the checkout. */
  'gone-on-paying': { status: 'INSTOCK' },
} satisfies Record<string, { status: string }>

export type Stock = keyof typeof stocks

/** These notes help testers to find such a product. */
export const stockNotes: Partial<Record<Stock, Words>> = {
  'gone-on-adding': [
    'So popular that it is always sold out by the time somebody adds it to the basket.',
    'Zo geliefd dat het altijd uitverkocht is zodra iemand het in het mandje legt.',
  ],
  'gone-on-paying': [
    'So popular that it is always sold out by the time somebody pays for it.',
    'Zo geliefd dat het altijd uitverkocht is zodra iemand ervoor betaalt.',
  ],
}

/** Most articles are in stock, and each other state has a few. */
export function stockOf({ skuId, stock }: { skuId: string; stock?: Stock }) {
  if (stock) return stocks[stock].status
  const percentage = chance(`stock ${skuId}`) * 100
  const limits = { OUTOFSTOCK: 3, EMWA: 8, NOTAVAILABLE: 10, NOTFOUND: 11, ERROR: 12, LOWINSTOCK: 20 }
  return Object.entries(limits).find(([, limit]) => percentage < limit)?.[0] ?? 'INSTOCK'
}

/** An article that is low in stock has two to five left. */
export const leftOf = (skuId: string, status: string) =>
  status === 'LOWINSTOCK'
    ? 2 + Math.floor(4 * chance(`left of ${skuId}`))
    : status === 'INSTOCK'
      ? Infinity
      : 0
