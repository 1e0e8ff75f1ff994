import type { Customer } from '../users/customers'
import type { Site } from '../regions/sites'

const QUARTER = 91

/** The basket reads a coupon's value from its number: the four digits before the last. */
const numberOf = (value: number, count: number) =>
  `9815${`${count}`.padStart(4, '0')}${`${value * 100}`.padStart(4, '0')}1`

/** Each quarter the points become a coupon. The newest comes first, and days count from today. */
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

/** Works out the value of the next voucher. A hundred points are one pound or euro. */
export function nextVoucherOf({ points }: Customer, { pointsPerCurrencyUnit }: Site) {
  const step = Math.ceil(100 / pointsPerCurrencyUnit)
  return (step * (Math.floor(points / step) + 1)) / 100
}
