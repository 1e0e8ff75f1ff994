import type { NativeBasket } from '@/basket/basketState'
import { readBasket } from '@/basket/currentBasket'
import { isRecordGone } from '@/basket/fetchBasket'
import { present } from '@/utils/present'
import { checkSavedDay } from './chosenDay'
import { blamesPayment, CompleteCheckoutErrorCode } from './completeCheckoutErrorCode'
import { inTime } from './findOrder'

const { GET_BASKET_FAILED, ITEM_IS_NOT_AVAILABLE, TOTAL_HAS_CHANGED } = CompleteCheckoutErrorCode

const voucherCodesOf = ({ promotions }: NativeBasket) =>
  present(promotions).flatMap(({ alias }) => alias || [])

type Explanation = {
  error: CompleteCheckoutErrorCode
  /** The names of the products that are no longer available, or the codes of the vouchers that no longer apply. */
  items?: string[]
  /** It may have been ordered, also elsewhere, or come back once the payment is given back: see `checkBeforePaying`. */
  isBasketGone?: boolean
}

/**
 * Finds out why a payment has failed. It is not the card's fault if the basket has changed while the shopper was paying,
 * or if the chosen day is no longer offered, which then counts as not chosen. If the basket cannot be read, the connection
 * is the likelier cause.
 */
export async function explainFailure(
  error: CompleteCheckoutErrorCode,
  checkoutId: string,
  paid: NativeBasket | undefined,
): Promise<Explanation> {
  if (!blamesPayment(error)) return { error }
  const read = await inTime(() => readBasket({ keepsLost: true }))
  if ('is' in read || !read.basket)
    return { error: GET_BASKET_FAILED, isBasketGone: 'failure' in read && isRecordGone(read.failure) }
  const { basket } = read
  if (basket.id !== paid?.id) return { error }

  const missing = present(basket.items).filter(({ isAvailable }) => isAvailable === false)
  if (missing.length)
    return { error: ITEM_IS_NOT_AVAILABLE, items: missing.flatMap(({ name }) => name ?? []) }
  if (basket.total === paid.total) {
    await inTime(() => checkSavedDay(checkoutId, basket))
    return { error }
  }
  const codes = voucherCodesOf(basket)
  return { error: TOTAL_HAS_CHANGED, items: voucherCodesOf(paid).filter((code) => !codes.includes(code)) }
}
