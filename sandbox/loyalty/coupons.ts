import type { Customer } from '../users/customers'
import type { Site } from '../regions/sites'

const QUARTER = 91

/** The basket reads a coupon's value from its number: the four digits before the last. */
const numberOf = (value: number, count: number) =>
  `9815${`${count}`.padStart(4, '0')}${`${value * 100}`.padStart(4, '0')}1`

/** One of the club's coupons. Its days count from today. */
export type Coupon = {
  number: string
  value: number
  start: number
  end: number
  /** Missing as long as the coupon can be used. */
  usedOn?: number
}

/** Makes the coupons of a member's last quarters, the newest first. Each is worth `least`, or a little more. */
export const pastCoupons = ({ open, used, least = 2.5 }: { open: number; used: number; least?: number }) =>
  Array.from({ length: open + used }, (_, i): Coupon => {
    const value = least + 2.5 * (i % 2)
    const start = -20 - i * QUARTER
    return {
      number: numberOf(value, i),
      value,
      start,
      end: start + 3 * QUARTER,
      usedOn: i < open ? undefined : start + 17 + i,
    }
  })

export const isUsed = ({ usedOn }: Coupon) => usedOn !== undefined

/** Works out the value of the next voucher. A hundred points are one pound or euro. */
export function nextVoucherOf({ points }: Customer, { pointsPerCurrencyUnit }: Site) {
  const step = Math.ceil(100 / pointsPerCurrencyUnit)
  return (step * (Math.floor(points / step) + 1)) / 100
}
