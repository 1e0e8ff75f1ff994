/** Reduces the whole basket, by a percentage or an amount in the site's currency, once enough is in it. */
export type Voucher = { percent?: number; amount?: number; minimum?: number }

/** By the code that a shopper enters. */
export const vouchers = {
  WELCOME10: { percent: 10 },
  LEAF15: { percent: 15, minimum: 40 },
  SPIN5: { percent: 5 },
  SPIN10: { percent: 10 },
  SPIN20: { percent: 20, minimum: 50 },
  SPINTHREE: { amount: 3 },
  SPINFIVE: { amount: 5, minimum: 30 },
  ONTHEHOUSE: { percent: 100 },
} satisfies Record<string, Voucher>

export type VoucherCode = keyof typeof vouchers
