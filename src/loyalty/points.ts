/** Points between two voucher values. None where the site does not say how many points its money is worth. */
export const voucherStep = (pointsPerCurrencyUnit: number | undefined): number | undefined =>
  pointsPerCurrencyUnit && pointsPerCurrencyUnit > 0 ? Math.ceil(100 / pointsPerCurrencyUnit) : undefined

/** A balance on a step has a whole one to go. */
export const calcPointsToNextVoucher = (points: number, step: number): number => step - (points % step)

// A point is worth a hundredth of the currency's unit.
export const getNextVoucherAmount = (points: number, step: number): number =>
  (points + calcPointsToNextVoucher(points, step)) / 100
export const getCurrentVoucherAmount = (points: number): number => points / 100

/** Where the bar ends: at the least that can be redeemed, and from there on at the next step. */
export const getProgressBarMax = (points: number, minimum: number, step: number): number =>
  points < minimum ? minimum : points + calcPointsToNextVoucher(points, step)
