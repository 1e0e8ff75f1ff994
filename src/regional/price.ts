import { sharedRegionConfig } from './sharedRegionConfig'
import { translateTemplate } from './translation'

type Amount = number | string | null | undefined

/** Rounds to whole hundredths, with halves going up. Rounding to four decimals first removes floating-point error. */
function hundredths(amount: number | string): number {
  const value = typeof amount === 'string' ? parseFloat(amount.replace(/[^\d.-]/g, '')) || 0 : amount
  return Math.round(Number((value * 100).toFixed(4)))
}

/** Returns "£12.50", "FREE", or "£ - " when the value is not an amount. */
export function formatAsPrice(value: Amount): string {
  const symbol = sharedRegionConfig.currencySymbol ?? ''
  const number = typeof value === 'string' ? parseFloat(value.replace(symbol, '')) : value
  if (value == null || number == null || Number.isNaN(number)) return `${symbol} - `
  if (Math.abs(number) < 0.01 - Number.EPSILON) return translateTemplate`FREE`
  return symbol + (hundredths(value) / 100).toFixed(2)
}

/** Converts an amount to whole pence or cents. */
export const majorToMinorUnits = (amount: Amount): number => (amount ? hundredths(amount) : 0)
