/** A voucher takes a percentage or an amount (in the site's currency) off a basket that reaches its minimum. */
export type Voucher = { percent?: number; amount?: number; minimum?: number }

/** The keys are the codes that shoppers enter. */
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
