import { DeliveryMethod } from './checkoutRules'

/**
 * Why an order could not be completed. The first three are steps that the shopper has not done yet. The log holds the
 * numbers, and the enum maps each one back to its name. Of several reasons, the shopper reads the one with the highest.
 */
export enum CompleteCheckoutErrorCode {
  CUSTOMER_DETAILS_INCOMPLETE = 0,
  DELIVERY_OR_COLLECTION_DETAILS_INCOMPLETE = 1,
  BILLING_DETAILS_INCOMPLETE = 2,
  GET_BASKET_FAILED = 3,
  ITEM_IS_NOT_AVAILABLE = 4,
  PAYMENT_FAILED = 5,
  SUBMIT_CHECKOUT_FAILED = 6,
  PAYMENT_TIMEOUT = 7,
  /** The basket costs something else than when the payment began. */
  TOTAL_HAS_CHANGED = 8,
  /** The order can no longer come on the day that was chosen. The delivery or collection then counts as missing too. */
  CHOSEN_DAY_IS_GONE = 9,
}

/** Whether a reason blames the payment, which is only the likeliest cause. See `explainFailure`. */
export const blamesPayment = (code: CompleteCheckoutErrorCode): boolean =>
  code === CompleteCheckoutErrorCode.PAYMENT_FAILED ||
  code === CompleteCheckoutErrorCode.SUBMIT_CHECKOUT_FAILED

type StepsDone = {
  isCustomerDetailsComplete: boolean
  isDeliveryComplete: boolean
  isCollectionComplete: boolean
  isBillingComplete: boolean
}

/** Lists the steps that the shopper must still complete before paying, for the given delivery method. */
export function missingSteps(done: StepsDone, method: DeliveryMethod): CompleteCheckoutErrorCode[] {
  const isDispatchComplete =
    method === DeliveryMethod.DELIVERY ? done.isDeliveryComplete : done.isCollectionComplete
  const missing = [
    !done.isCustomerDetailsComplete && CompleteCheckoutErrorCode.CUSTOMER_DETAILS_INCOMPLETE,
    !isDispatchComplete && CompleteCheckoutErrorCode.DELIVERY_OR_COLLECTION_DETAILS_INCOMPLETE,
    !done.isBillingComplete && CompleteCheckoutErrorCode.BILLING_DETAILS_INCOMPLETE,
  ]
  return missing.filter((code) => code !== false)
}
