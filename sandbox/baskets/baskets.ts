/*
 * Answers the GraphQL operations that read, open and change a basket. Resolvers that change one
 * get it through `toChange`, which checks access and claims it, then have a function from
 * `./changes` alter it in place, and end in `told`. That step must come last, because it builds
 * the answer from the basket as it then stands and copies its id and item count into the session.
 * A refusal thrown before it leaves the session as it was.
 */
import { GraphQLError } from 'graphql'
import { add, addCard, addCode, remove, removeCard, removeCode, update, type Wanted } from './changes'
import { recordOf } from './record'
import { basketWith, openBasket, type Basket } from './state'
import type { SandboxRequest } from '../core/answers'
import type { Resolvers } from '../core/graphql'

function told(basket: Basket, { site, session }: SandboxRequest) {
  const record = recordOf(basket, site)
  session.orderId = record.id
  session.basketItems = `${record.totalItems}`
  return record
}

type BasketId = { basketId?: string | null }
type Code = BasketId & { code: string }
type Card = BasketId & { cardNumber: string }

/** A basket that a signed-in shopper changes belongs to them from then on. */
function toChange({ basketId }: BasketId, { shopper }: SandboxRequest) {
  const basket = basketWith(basketId ?? '', shopper)
  // `basketWith` has already refused another shopper's basket, so this fills in a missing owner or
  // changes nothing. For a guest `shopper` is undefined, and the basket stays without an owner.
  basket.owner ??= shopper
  return basket
}

/** These statuses mean that the product could not be added at all, as opposed to only in part. */
const unavailable = ['EMWA', 'ERROR', 'NOTAVAILABLE', 'NOTFOUND', 'OUTOFSTOCK']

export const baskets = {
  nativeBasket: ({ basketId }: { basketId: string }, request) =>
    told(basketWith(basketId, request.shopper), request),

  createEmptyNativeBasket: (_, request) => told(openBasket(), request),

  addToNativeBasket: ({ basketId, items }: BasketId & { items: Wanted[] }, request) => {
    // A new basket is opened only if no id was sent. `openBasket` also registers it, which is why
    // `toChange` can find it by id.
    const basket = toChange({ basketId: basketId ?? openBasket().id }, request)
    // The items are added in turn to the same basket, so a repeated SKU counts on from the earlier
    // entry: 8 and 8 with ample stock give ADDED, then ADDED_MAXQUANTITY at 12.
    const status = items.map((wanted) => ({
      skuId: wanted.skuId,
      status: add(basket, wanted, request.site),
    }))
    if (status.every((one) => unavailable.includes(one.status)))
      throw new GraphQLError('Nothing of it can be bought.', {
        extensions: { failedStatus: status[0]?.status },
      })
    return { ...told(basket, request), status }
  },

  updateNativeBasket: ({ basketId, items }: BasketId & { items: Wanted[] }, request) => {
    const basket = toChange({ basketId }, request)
    // A quantity of 0 deletes the line, and a missing one keeps the old number. Period and
    // frequency are replaced, so leaving them out turns a subscription into a one-off purchase.
    items.forEach((wanted) => update(basket, wanted, request.site))
    return told(basket, request)
  },

  removeFromNativeBasket: ({ basketId, skus }: BasketId & { skus: string[] }, request) => {
    const basket = toChange({ basketId }, request)
    remove(basket, skus)
    return told(basket, request)
  },

  addVoucherOrCouponToNativeBasket: ({ basketId, code }: Code, request) => {
    const basket = toChange({ basketId }, request)
    // An empty list means that the code was accepted.
    const voucherOrCouponWarnings = addCode(basket, code, request.site)
    return { ...told(basket, request), voucherOrCouponWarnings }
  },

  removeVoucherOrCouponFromNativeBasket: ({ basketId, code }: Code, request) => {
    const basket = toChange({ basketId }, request)
    removeCode(basket, code)
    return told(basket, request)
  },

  addOCLCardToNativeBasket: ({ basketId, cardNumber }: Card, request) => {
    const basket = toChange({ basketId }, request)
    addCard(basket, cardNumber)
    return told(basket, request)
  },

  removeOCLCardFromNativeBasket: ({ basketId }: Card, request) => {
    const basket = toChange({ basketId }, request)
    removeCard(basket)
    return told(basket, request)
  },

  /** The app sends this after a sign-out, as a guest. The shopper's basket is kept, and the guest gets a new one. */
  unassignNativeBasket: (_, request) => told(openBasket(), request),
} satisfies Resolvers
