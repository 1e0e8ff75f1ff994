import type { NativeBasketItemInput } from '@/backend/generated'
import { AsyncStatus, useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { toInput } from './addingRules'
import { useBasketState } from './basketState'
import {
  AddOclCardDocument,
  AddVoucherOrCouponDocument,
  RemoveFromBasketDocument,
  RemoveOclCardDocument,
  RemoveVoucherOrCouponDocument,
  UpdateBasketDocument,
  type BasketWithCodesFragment,
} from './changeBasket.generated'
import { isBonusOCLCoupon } from './couponClasses'
import { changeBasket, createBasket } from './currentBasket'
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

const update: Send<[items: NativeBasketItemInput[]]> = async (items) => {
  await changeBasket(UpdateBasketDocument, { items: items.map(toInput) })
}
export function useUpdateBasket() {
  const [updateBasket, { status: updateBasketStatus }] = useAsyncStatus(update)
  return { updateBasket, updateBasketStatus }
}

const remove: Send<[skus: string[]]> = async (skus) => {
  await changeBasket(RemoveFromBasketDocument, { skus })
}
export function useRemoveFromBasket() {
  const [removeFromBasket, { status: removeFromBasketStatus }] = useAsyncStatus(remove)
  return { removeFromBasket, removeFromBasketStatus }
}

const addCode: Send<[code: string, oclNumber?: string | null]> = async (code, oclNumber) => {
  const basket = await changeBasket(AddVoucherOrCouponDocument, { code, oclNumber })
  const warnings = basket?.voucherOrCouponWarnings
  if (warnings?.length) throw new Errors('Failed to add voucher code or coupon', warnings)
}
export function useAddVoucherOrCoupon() {
  const [addVoucherOrCoupon, { status: addVoucherOrCouponStatus }] = useAsyncStatus(addCode)
  return { addVoucherOrCoupon, addVoucherOrCouponStatus }
}

const removeCode: Send<[code: string, oclNumber?: string | null]> = async (code, oclNumber) => {
  if (isBonusOCLCoupon(code)) throw new Error('Bonus OCL coupons are not supported')
  await changeBasket(RemoveVoucherOrCouponDocument, { code, oclNumber })
}
export function useRemoveVoucherOrCoupon() {
  const [removeVoucherOrCoupon, { status: removeVoucherOrCouponStatus }] = useAsyncStatus(removeCode)
  return { removeVoucherOrCoupon, removeVoucherOrCouponStatus }
}

const addCard: Send<[cardNumber: string]> = async (cardNumber) => {
  await changeBasket(AddOclCardDocument, { cardNumber })
}
export function useAddOCLCard() {
  const [addOCLCard, { status: addOCLCardStatus }] = useAsyncStatus(addCard)
  return { addOCLCard, addOCLCardStatus }
}

const removeCard: Send<[cardNumber: string]> = async (cardNumber) => {
  await changeBasket(RemoveOclCardDocument, { cardNumber })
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
