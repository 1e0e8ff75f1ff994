import type { Customer } from './customers'
import type { Site } from './sites'

const QUARTER = 91

/** The basket reads the value out of the number: it stands before the last digit. */
const numberOf = (value: number, count: number) =>
  `9815${`${count}`.padStart(4, '0')}${`${value * 100}`.padStart(4, '0')}1`

/** Each quarter the points become a coupon. Newest first; days count from today. */
export const couponsOf = ({ points, coupons: { open, used } }: Customer) =>
  Array.from({ length: open + used }, (_, i) => {
    const value = 2.5 * (1 + Math.floor(points / 500) + (i % 2))
    const start = -20 - i * QUARTER
    const isUsed = i >= open
    return {
      number: numberOf(value, i),
      value,
      start,
      end: start + 3 * QUARTER,
      isUsed,
      usedOn: isUsed ? start + 17 + i : undefined,
    }
  })

/** What the next one is worth. A hundred points are one pound or euro. */
export function nextVoucherOf({ points }: Customer, { pointsPerCurrencyUnit }: Site) {
  const step = Math.ceil(100 / pointsPerCurrencyUnit)
  return (step * (Math.floor(points / step) + 1)) / 100
}
