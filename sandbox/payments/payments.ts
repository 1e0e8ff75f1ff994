import { createHash } from 'node:crypto'
import { checkoutWith } from '../baskets/state'
import type { Resolvers } from '../core/graphql'
import { notFound, refused } from '../core/refusals'
import { complete, confirm, giveBack, pay, settle, type Outcome, type Payment } from './ledger'
import { meansOf, modeOf, offeredMethods, preferCard, removeCard, storedMethods, type Method } from './means'
import type { Site } from '../regions/sites'

type CheckoutId = { checkoutId: string }
type CardId = { cardId: string }

type Wish = {
  method: Method & { outcome?: Outcome }
  amount: string
  shouldStorePaymentMethod: boolean
  checkoutId?: string | null
  basketId?: string | null
}

type Information = {
  transactionId?: string | null
  paymentReference?: string | null
  paymentDetails?: unknown
  address?: unknown
}

const resultOf = ({ transactionId, paymentId, status, means, amount }: Payment, site: Site) => ({
  transactionId,
  paymentId,
  status,
  pspReference: `S${paymentId}`,
  action: status === 'ACTION_REQUIRED' ? { type: 'confirm' } : null,
  mode: modeOf(means, site),
  money: { currency: site.currency, value: amount },
})

export const payments = {
  paymentMethods: (
    args: {
      amount: string
      includeSavedPaymentMethods?: boolean | null
      includePaymentTypes?: string[] | null
    },
    { shopper, site },
  ) => ({
    // The payment sheet reads its language from this key.
    clientKey: `sandbox-${site.language.languageCode}`,
    paymentMethods: offeredMethods(args.includePaymentTypes ?? [], site).filter(
      // Saving a card creates no order, so the method that makes the order fail is left out.
      ({ specifics }) => Number(args.amount) > 0 || specifics.type !== 'card-without-order',
    ),
    storedPaymentMethods: args.includeSavedPaymentMethods ? storedMethods(shopper) : [],
  }),

  makePayment: (
    { method, amount, shouldStorePaymentMethod, checkoutId, basketId }: Wish,
    { shopper, site },
  ) => {
    const opened = checkoutId ? checkoutWith(checkoutId, shopper) : undefined
    if (opened ? opened.basket.id !== basketId : !shopper) throw notFound('What is to be paid')
    const wish = {
      means: meansOf(method, shopper),
      amount: Number(amount),
      keepsCard: shouldStorePaymentMethod,
      shopper,
      opened,
    }
    return resultOf(pay(wish, method.outcome ?? 'accept', site), site)
  },

  confirmPayment: (
    { transactionId, payload }: { transactionId: string; payload: { isConfirmed?: boolean } },
    { shopper, site },
  ) => resultOf(confirm(transactionId, payload.isConfirmed === true, shopper), site),

  addPaymentInformation: ({ checkoutId, input }: CheckoutId & { input: Information }, { shopper }) => {
    const opened = checkoutWith(checkoutId, shopper)
    const { transactionId, ...information } = input
    settle(opened, transactionId ?? '', information)
    return opened.checkout
  },

  submitCheckout: ({ checkoutId }: CheckoutId, { shopper, site }) => {
    const opened = checkoutWith(checkoutId, shopper)
    complete(opened, site)
    return opened.checkout
  },

  rollbackTransaction: ({ transactionId }: { transactionId: string }) => {
    giveBack(transactionId)
    return { transactionId }
  },

  /** Returns the ids by which the messaging service knows a guest. */
  getNonAuthCustomer: ({ email }: { email: string }) => {
    if (!email.includes('@')) throw refused('This is no e-mail address.')
    const hash = createHash('sha256').update(email.toLowerCase()).digest('hex')
    return { digitalIdentityId: `guest-${hash.slice(0, 12)}`, digitalIdentityIdHash: hash }
  },

  removeCard: ({ cardId }: CardId, { shopper }) => ({ id: removeCard(shopper, cardId).cardId }),

  preferredCard: ({ cardId }: CardId, { shopper }) => ({ id: preferCard(shopper, cardId).cardId }),
} satisfies Resolvers
