const BONUS_PREFIXES = ['9812', '9822', '9832', '9862', 'OCTOCL400']
const PREFIXES = ['9815', '9825', '9835', '9865']

const startsWithOneOf = (prefixes: string[]) => (code: string) =>
  prefixes.some((prefix) => code.startsWith(prefix))

/** Bonus coupons of the loyalty programme. They come and go with the card, never by hand. */
export const isBonusOCLCoupon = startsWithOneOf(BONUS_PREFIXES)
export const isOCLCoupon = startsWithOneOf(PREFIXES)
