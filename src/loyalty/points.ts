/** Returns the points between two voucher values, or undefined if the site has no rate of points to money. */
export const voucherStep = (pointsPerCurrencyUnit: number | undefined): number | undefined =>
  pointsPerCurrencyUnit && pointsPerCurrencyUnit > 0 ? Math.ceil(100 / pointsPerCurrencyUnit) : undefined

/** A balance that is exactly on a step has a whole step to go. */
export const calcPointsToNextVoucher = (points: number, step: number): number => step - (points % step)

// A point is worth a hundredth of the currency's unit.
export const getNextVoucherAmount = (points: number, step: number): number =>
  (points + calcPointsToNextVoucher(points, step)) / 100
export const getCurrentVoucherAmount = (points: number): number => points / 100

/** The bar ends at the minimum that can be redeemed, or at the next step once that minimum is reached. */
export const getProgressBarMax = (points: number, minimum: number, step: number): number =>
  points < minimum ? minimum : points + calcPointsToNextVoucher(points, step)
