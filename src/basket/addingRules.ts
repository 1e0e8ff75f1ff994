import { CombinedGraphQLErrors } from '@apollo/client/errors'
import {
  NativeBasketFrequency as Frequency,
  NativeBasketItemStatusAvailability as Outcome,
  NativeBasketPeriod as Period,
  type NativeBasketItemInput,
} from '@/backend/generated'
import { translateTemplate } from '@/regional/translation'
import { getMaxQty } from '@/utils/buildConfiguration'
import type { AddToBasketMutation } from './addToBasket.generated'

/** The basket that the backend returns after adding products, with the errors beside it. */
export type AddedBasket = NonNullable<AddToBasketMutation['addToNativeBasket']> & { error?: Error }

export const addedText = (name: string) => translateTemplate`${name} added to basket`

/** Builds the message that tells the shopper whether a product was added. */
export function buildAddToBasketMessage(status?: string | null, name?: string | null): string {
  switch (status) {
    case Outcome.Added:
    case Outcome.Updated:
      return addedText(name ?? '')
    case Outcome.Outofstock:
      return translateTemplate`We couldn't add the product to your basket because it's out of stock`
    case Outcome.Notavailable:
    case Outcome.Notfound:
      return translateTemplate`We couldn't add the product to your basket because it's not available`
    case Outcome.AddedPartial:
      return translateTemplate`We couldn't add all of those items to the basket. Quantity selected exceeds items in stock`
    // The number is not part of these texts. It is appended to the translation.
    case Outcome.AddedMaxquantity:
      return (
        translateTemplate`We couldn't add all of those items to the basket. Products are limited to a maximum quantity of ` +
        getMaxQty()
      )
    case Outcome.ErrorMaxQuantityExceeded:
      return translateTemplate`Products are limited to a maximum quantity of ` + getMaxQty()
    case Outcome.ErrorStockExceeded:
      return translateTemplate`Quantity selected exceeds items in stock`
    default:
      return translateTemplate`We couldn't add the product to your basket. Please try again later`
  }
}

type Line = { id: string | null; name: string | null; quantity: number | null } | null

type Wish = { skuId: string; qty: number; basketItems: readonly Line[] | null | undefined }

/** Checks the maximum quantity before adding. A product that is not in the basket yet always passes. */
export function handleBasketMaxQty({ skuId, qty, basketItems }: Wish) {
  const line = basketItems?.find((item) => item?.id === skuId)
  const held = line?.quantity ?? 0
  if (!line || held + qty <= getMaxQty()) return { maxQtyExceeded: false, message: '' }
  const status = held === getMaxQty() ? Outcome.ErrorMaxQuantityExceeded : Outcome.AddedMaxquantity
  return { maxQtyExceeded: true, message: buildAddToBasketMessage(status, line.name) }
}

const taken: readonly string[] = [
  Outcome.Added,
  Outcome.Updated,
  Outcome.AddedPartial,
  Outcome.AddedMaxquantity,
]

/** The reason that the backend gives for a failed add, if any. */
export const failedStatusOf = (failure: unknown) =>
  CombinedGraphQLErrors.is(failure)
    ? failure.errors.map(({ extensions }) => extensions?.failedStatus as string | undefined).find(Boolean)
    : undefined

/**
 * What became of a product, if the response says so. Errors beside the basket count for a product without an outcome of
 * its own: they may give the reason why nothing was added, or have nothing to do with a product that is there.
 */
export function outcomeOf(answer: AddedBasket | undefined, skuId: string | null | undefined) {
  const own = answer?.status?.find((entry) => entry?.skuId === skuId)?.status
  if (own || !answer?.error) return own ?? undefined
  const isMissing = answer.items?.every((line) => line?.id !== skuId)
  return failedStatusOf(answer.error) ?? (isMissing ? Outcome.Error : undefined)
}

/** Whether at least one unit was added. A response that does not mention the product counts as a success. */
export function wasAdded(answer: AddedBasket | undefined, skuId: string | null | undefined): boolean {
  const outcome = outcomeOf(answer, skuId)
  return answer !== undefined && (!outcome || taken.includes(outcome))
}

type Subscription = { isSubscription: boolean | null; period: Period | null; frequency: Frequency | null }

/** A line's period and frequency. A single purchase may carry some too, and sending them would make it a subscription. */
export const termsOf = (line: { subscription: Subscription | null } | undefined) =>
  line?.subscription?.isSubscription
    ? { period: line.subscription.period, frequency: line.subscription.frequency }
    : undefined

/**
 * Keeps only the fields that the backend accepts, as a chosen subscription also has a label. "NONE" is never sent,
 * because the backend could take it for a subscription's period or frequency.
 */
export const toInput = ({
  skuId,
  quantity,
  period,
  frequency,
}: NativeBasketItemInput): NativeBasketItemInput => ({
  skuId,
  quantity,
  ...(period && period !== Period.None && { period }),
  ...(frequency && frequency !== Frequency.None && { frequency }),
})

/** What to send for a product to be bought as it is in this line. */
export const inputOf = (line: {
  id: string | null
  quantity: number | null
  subscription: Subscription | null
}): NativeBasketItemInput => toInput({ skuId: line.id, quantity: line.quantity, ...termsOf(line) })
