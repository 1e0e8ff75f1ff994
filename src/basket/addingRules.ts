import {
  NativeBasketFrequency as Frequency,
  NativeBasketItemStatusAvailability as Outcome,
  NativeBasketPeriod as Period,
  type NativeBasketItemInput,
} from '@/backend/generated'
import { translateTemplate } from '@/regional/translation'
import { getMaxQty } from '@/utils/buildConfiguration'
import type { AddToBasketMutation } from './addToBasket.generated'

/** What the backend answers to an add. */
export type AddedBasket = NonNullable<AddToBasketMutation['addToNativeBasket']>

const addedText = (name: string) => translateTemplate`${name} added to basket`

/** The notice for what became of an add. */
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
    // The number is no part of these texts: it follows their translation.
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

/** Looked at before an add. What is not in the basket yet is never refused here. */
export function handleBasketMaxQty({ skuId, qty, basketItems }: Wish) {
  const line = basketItems?.find((item) => item?.id === skuId)
  const held = line?.quantity ?? 0
  if (!line || held + qty <= getMaxQty()) return { maxQtyExceeded: false, message: '' }
  const status = held === getMaxQty() ? Outcome.ErrorMaxQuantityExceeded : Outcome.AddedMaxquantity
  return { maxQtyExceeded: true, message: buildAddToBasketMessage(status, line.name) }
}

const taken: readonly (string | null)[] = [
  Outcome.Added,
  Outcome.Updated,
  Outcome.AddedPartial,
  Outcome.AddedMaxquantity,
]

export const outcomeOf = (answer: AddedBasket | undefined, skuId: string | null | undefined) =>
  answer?.status?.find((entry) => entry?.skuId === skuId)?.status ?? undefined

/** Whether any of the product came into the basket. An answer that says nothing about it refuses nothing. */
export function wasAdded(answer: AddedBasket | undefined, skuId: string | null | undefined): boolean {
  const outcome = outcomeOf(answer, skuId)
  return answer !== undefined && (!outcome || taken.includes(outcome))
}

/**
 * Keeps only the fields that the backend takes, as a chosen subscription has a label too. "NONE" is never sent: the backend
 * could take it for the terms of a subscription.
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
