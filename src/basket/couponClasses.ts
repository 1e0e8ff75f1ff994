const BONUS_PREFIXES = ['9812', '9822', '9832', '9862', 'OCTOCL400']
const PREFIXES = ['9815', '9825', '9835', '9865']

const startsWithOneOf = (prefixes: string[]) => (code: string) =>
  prefixes.some((prefix) => code.startsWith(prefix))

/** Bonus coupons are applied and removed with the loyalty card, never by the shopper. */
export const isBonusOCLCoupon = startsWithOneOf(BONUS_PREFIXES)
export const isOCLCoupon = startsWithOneOf(PREFIXES)
