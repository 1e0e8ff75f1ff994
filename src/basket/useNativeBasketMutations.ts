import type { NativeBasketItemInput } from '@/backend/generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { AsyncStatus, useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { isEqual } from '@/utils/isEqual'
import { present } from '@/utils/present'
import { inputOf, termsOf, toInput } from './addingRules'
import { useBasketState, type NativeBasket } from './basketState'
import {
  AddOclCardDocument,
  AddVoucherOrCouponDocument,
  BasketTermsFragmentDocument,
  RemoveFromBasketDocument,
  RemoveOclCardDocument,
  RemoveVoucherOrCouponDocument,
  UpdateBasketDocument,
  type BasketWithCodesFragment,
} from './changeBasket.generated'
import { isBonusOCLCoupon } from './couponClasses'
import { changeBasket, createBasket, getBasketStatus, getIDForBasketData } from './currentBasket'
import { useAddToBasket } from './useAddToBasket'

export const BasketMutationStatus = AsyncStatus
export type BasketMutationStatus = AsyncStatus

type Warnings = NonNullable<BasketWithCodesFragment['voucherOrCouponWarnings']>

/** Why the backend refused a code. */
export class Errors extends Error {
  constructor(
    message: string,
    readonly errors: Warnings,
  ) {
    super(message)
  }
}

type Send<Arguments extends unknown[]> = (...args: Arguments) => Promise<void>

// Each hook sends one operation and has its own status, so a component uses only those it needs. The calls reject if
// the change fails, and the caller shows the error.

/**
 * What is to change in a line. What is not named stays as it is by then: the quantity, or the period and frequency of a
 * subscription. A period and frequency of "NONE" end a subscription.
 */
type LineChange = NativeBasketItemInput & { skuId: string }

/** The backend takes whole lines, so the rest is added from the basket as earlier changes have left it. */
function wholeLine(change: LineChange): NativeBasketItemInput {
  const id = getIDForBasketData(getBasketStatus().basketId ?? '')
  const basket = graphqlClient.readFragment({ id, fragment: BasketTermsFragmentDocument })
  const line = basket?.items?.find((item) => item?.id === change.skuId)
  const quantity = change.quantity ?? line?.quantity
  if (!line || !quantity) throw new Error('The product is no longer in the basket')
  return toInput({ ...termsOf(line), ...change, quantity })
}

const update: Send<[changes: LineChange[]]> = async (changes) => {
  const skus = changes.map(({ skuId }) => skuId)
  let items: NativeBasketItemInput[] = []
  const getVariables = () => ({ items: (items = changes.map(wholeLine)) })
  await changeBasket(UpdateBasketDocument, skus, getVariables, (basket) => {
    const lines = present(basket.items).map(inputOf)
    return items.every((item) => lines.some((line) => isEqual(line, item))) ? basket : undefined
  })
}
export function useUpdateBasket() {
  const [updateBasket, { status: updateBasketStatus }] = useAsyncStatus(update)
  return { updateBasket, updateBasketStatus }
}

const remove: Send<[skus: string[]]> = async (skus) => {
  await changeBasket(
    RemoveFromBasketDocument,
    skus,
    () => ({ skus }),
    (basket) => (present(basket.items).some(({ id }) => skus.includes(id ?? '')) ? undefined : basket),
  )
}
export function useRemoveFromBasket() {
  const [removeFromBasket, { status: removeFromBasketStatus }] = useAsyncStatus(remove)
  return { removeFromBasket, removeFromBasketStatus }
}

/** The backend may tidy up what the shopper has typed. */
const isSame = (one: string | null | undefined, typed: string) =>
  one?.replace(/\s/g, '').toUpperCase() === typed.replace(/\s/g, '').toUpperCase()

const hasCode = ({ promotions, oclCard }: NativeBasket, code: string) =>
  present(promotions).some(({ alias }) => isSame(alias, code)) ||
  present(oclCard?.coupons).some(({ couponNumber }) => isSame(couponNumber, code))

/** A card that was removed stays in the basket's record. */
const hasCard = ({ oclCard }: NativeBasket, cardNumber: string) =>
  oclCard?.cardStatus !== 'REMOVED' && isSame(oclCard?.cardNumber, cardNumber)

export const addCode: Send<[code: string, oclNumber?: string | null, limit?: number]> = async (
  code,
  oclNumber,
  limit,
) => {
  const { voucherOrCouponWarnings: warnings } = await changeBasket(
    AddVoucherOrCouponDocument,
    ['codes'],
    () => ({ code, oclNumber }),
    (basket) => (hasCode(basket, code) ? { voucherOrCouponWarnings: null } : undefined),
    { limit },
  )
  if (warnings?.length) throw new Errors('Failed to add voucher code or coupon', warnings)
}
export function useAddVoucherOrCoupon() {
  const [addVoucherOrCoupon, { status: addVoucherOrCouponStatus }] = useAsyncStatus(addCode)
  return { addVoucherOrCoupon, addVoucherOrCouponStatus }
}

const removeCode: Send<[code: string, oclNumber?: string | null]> = async (code, oclNumber) => {
  if (isBonusOCLCoupon(code)) throw new Error('Bonus OCL coupons are not supported')
  await changeBasket(
    RemoveVoucherOrCouponDocument,
    ['codes'],
    () => ({ code, oclNumber }),
    (basket) => (hasCode(basket, code) ? undefined : basket),
  )
}
export function useRemoveVoucherOrCoupon() {
  const [removeVoucherOrCoupon, { status: removeVoucherOrCouponStatus }] = useAsyncStatus(removeCode)
  return { removeVoucherOrCoupon, removeVoucherOrCouponStatus }
}

export const addCard: Send<[cardNumber: string, limit?: number]> = async (cardNumber, limit) => {
  await changeBasket(
    AddOclCardDocument,
    ['card'],
    () => ({ cardNumber }),
    (basket) => (hasCard(basket, cardNumber) ? basket : undefined),
    { limit },
  )
}
export function useAddOCLCard() {
  const [addOCLCard, { status: addOCLCardStatus }] = useAsyncStatus(addCard)
  return { addOCLCard, addOCLCardStatus }
}

const removeCard: Send<[cardNumber: string]> = async (cardNumber) => {
  await changeBasket(
    RemoveOclCardDocument,
    ['card'],
    () => ({ cardNumber }),
    (basket) => (hasCard(basket, cardNumber) ? undefined : basket),
  )
}
export function useRemoveOCLCard() {
  const [removeOCLCard, { status: removeOCLCardStatus }] = useAsyncStatus(removeCard)
  return { removeOCLCard, removeOCLCardStatus }
}

/** Creates a basket and returns its id, without making it the current basket. */
export function useCreateEmptyBasket() {
  const [createEmptyBasket, { status: createEmptyBasketStatus }] = useAsyncStatus(createBasket)
  return { createEmptyBasket, createEmptyBasketStatus }
}

/** Combines all the basket hooks, for a screen that changes the basket in many ways. */
export const useNativeBasketMutations = () => ({
  basketId: useBasketState().basketId,
  ...useCreateEmptyBasket(),
  ...useAddToBasket(),
  ...useUpdateBasket(),
  ...useRemoveFromBasket(),
  ...useAddVoucherOrCoupon(),
  ...useRemoveVoucherOrCoupon(),
  ...useAddOCLCard(),
  ...useRemoveOCLCard(),
})
