import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { countEndedChanges } from '@/backend/changes'
import { isRequestRefused } from '@/backend/failures'
import { NativeBasketItemStatusAvailability as Outcome } from '@/backend/generated'
import { sendWrite } from '@/backend/sendWrite'
import { mayBasketReturn } from '@/checkout/paymentJournal'
import { translateTemplate } from '@/regional/translation'
import { isEqual } from '@/utils/isEqual'
import { present } from '@/utils/present'
import { AddToBasketDocument } from './addToBasket.generated'
import { buildAddToBasketMessage, failedStatusOf, outcomeOf, termsOf, toInput } from './addingRules'
import type { NativeBasket, NativeBasketItem } from './basketState'
import {
  AddOclCardDocument,
  AddVoucherOrCouponDocument,
  UpdateBasketDocument,
} from './changeBasket.generated'
import { isBonusOCLCoupon } from './couponClasses'
import { fetchBasket, isBasketGone } from './fetchBasket'

/** Something that the shopper's own basket lacks. */
type Missing = {
  thing: string
  name?: string | null
  /** Adds it, and returns the reason if that was not possible, or only in part. */
  send(): Promise<string | null | undefined>
  /** What to tell the shopper if it fails. */
  explain(failure: unknown): string
}

/** How often something is sent whose answer was lost, if the basket still lacks it. */
const TRIES = 2

/** A line with the higher quantity of both baskets. The guest's is the newer choice, so its subscription counts. */
const unitedLine = (newer: NativeBasketItem, own: NativeBasketItem | undefined) =>
  toInput({
    skuId: newer.id,
    quantity: Math.max(newer.quantity ?? 1, own?.quantity ?? 0),
    ...(termsOf(newer) ?? termsOf(own)),
  })

const cardOf = ({ oclCard }: NativeBasket) =>
  oclCard?.cardStatus === 'REMOVED' ? undefined : oclCard?.cardNumber

/** The codes of vouchers and coupons. Bonus coupons come with the card. */
const codesOf = ({ promotions, oclCard }: NativeBasket): string[] => [
  ...present(promotions).flatMap(({ alias }) => alias || []),
  ...present(oclCard?.coupons).flatMap(({ couponNumber: code }) =>
    code && !isBonusOCLCoupon(code) ? code : [],
  ),
]

const explainLine = (failure: unknown) => buildAddToBasketMessage(failedStatusOf(failure))

function missingLines(own: NativeBasket, guest: NativeBasket): Missing[] {
  const basketId = own.id
  return present(guest.items).flatMap((line) => {
    const skuId = line.id
    const held = present(own.items).find(({ id }) => id === skuId)
    const item = unitedLine(line, held)
    if (!skuId || (held && isEqual(item, unitedLine(held, undefined)))) return []
    const send = async () => {
      // Adding would raise the quantity once more if the first answer was lost. This sets it.
      if (held) return void (await sendWrite(UpdateBasketDocument, { basketId, items: [item] }))
      const { record, error } = await sendWrite(AddToBasketDocument, { basketId, items: [item] })
      const outcome = outcomeOf({ ...record, error }, skuId)
      return outcome && outcome !== Outcome.Added ? buildAddToBasketMessage(outcome) : undefined
    }
    return { thing: skuId, name: line.name, send, explain: explainLine }
  })
}

const explainCode = () => translateTemplate`Something went wrong`

function missingCard(own: NativeBasket, guest: NativeBasket): Missing[] {
  const cardNumber = cardOf(guest)
  if (!cardNumber || cardOf(own)) return []
  const send = async () => void (await sendWrite(AddOclCardDocument, { basketId: own.id ?? '', cardNumber }))
  return [{ thing: 'card', name: cardNumber, send, explain: explainCode }]
}

function missingCodes(own: NativeBasket, guest: NativeBasket): Missing[] {
  const known = codesOf(own)
  const oclNumber = cardOf(own) ?? cardOf(guest)
  return codesOf(guest).flatMap((code) => {
    if (known.includes(code)) return []
    const send = async () => {
      const variables = { basketId: own.id ?? '', code, oclNumber }
      const { record } = await sendWrite(AddVoucherOrCouponDocument, variables)
      return present(record.voucherOrCouponWarnings)[0]?.description
    }
    return { thing: `code ${code}`, name: code, send, explain: explainCode }
  })
}

/** What the own basket lacks. The codes come last: a voucher may need all the products, and a coupon the card. */
const missingIn = (own: NativeBasket, guest: NativeBasket) => [
  ...missingLines(own, guest),
  ...missingCard(own, guest),
  ...missingCodes(own, guest),
]

/** Returns undefined if the basket is gone for good, and rejects if that cannot be established. */
async function read(basketId: string): Promise<NativeBasket | undefined> {
  const { basket, failure } = await fetchBasket(basketId)
  if (!basket && (!isBasketGone(failure) || mayBasketReturn(basketId))) throw failure
  return basket
}

/**
 * Adds what a shopper has chosen as a guest to the basket that they had before, and returns that one. It returns nothing if
 * that basket is gone or empty. Until the caller replaces one by the other, the guest's basket stays as it is. So this can
 * be repeated after a failure: only what is still missing is sent.
 *
 * `refusals` says what could not be added. `check` throws as soon as the baskets must stay as they are.
 */
export async function uniteBaskets(
  ownId: string,
  guestId: string | null,
  check: () => void,
): Promise<{ basket: NativeBasket; refusals: string[] } | undefined> {
  const tries = new Map<string, { count: number; refusal?: string | null }>()
  for (;;) {
    const endedBefore = countEndedChanges('basket')
    const [own, guest] = await Promise.all([read(ownId), guestId ? read(guestId) : undefined])
    check()
    if (!own?.items?.length) return undefined
    const missing = guest?.items?.length ? missingIn(own, guest) : []
    const due = missing.filter(({ thing }) => (tries.get(thing)?.count ?? 0) < TRIES)
    // The guest's basket may have changed since it was read.
    if (!due.length && endedBefore === countEndedChanges('basket')) {
      const refusals = missing.flatMap(({ thing, name }) => {
        const refusal = tries.get(thing)?.refusal
        return refusal ? [name, refusal].filter(Boolean).join(': ') : []
      })
      return { basket: own, refusals }
    }
    for (const { thing, send, explain } of due) {
      const count = (tries.get(thing)?.count ?? 0) + 1
      const outcome = await send().then(
        (refusal) => ({ count: TRIES, refusal }),
        (failure: unknown) => {
          const isRefused = isRequestRefused(failure) || failedStatusOf(failure)
          // The backend is busy or out of reach, so both baskets stay until it has answered.
          if (count === TRIES && !isRefused && !CombinedGraphQLErrors.is(failure)) throw failure
          return { count: isRefused ? TRIES : count, refusal: explain(failure) }
        },
      )
      tries.set(thing, outcome)
      check()
    }
  }
}
