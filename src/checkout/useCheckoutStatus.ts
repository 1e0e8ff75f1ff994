import { useReactiveVar } from '@apollo/client/react'
import { useSyncExternalStore } from 'react'
import { checkoutItemsVar, type CheckoutItems } from '@/backend/localState'
import { useCachedParts } from '@/backend/useCached'
import { onTimePassing } from '@/platform/onForeground'
import { MINUTE } from '@/utils/freshness'
import {
  isBillingInfoCompleted,
  isCollectionInfoCompleted,
  isCustomerEmailCompleted,
  isDeliveryInfoCompleted,
} from './checkoutRules'
import { getClosingTime, savedDayVar } from './chosenDay'
import { GetCheckoutStatusDataDocument } from './checkoutStatus.generated'

/** Returns the billing details entered so far, and their setter. Passing null for both clears them. */
export function useCachedBillingAddress() {
  const setBillingContact = (
    billingContact: CheckoutItems['billingContact'],
    billingAddress: CheckoutItems['billingAddress'],
  ) => void checkoutItemsVar({ billingContact, billingAddress })
  return [useReactiveVar(checkoutItemsVar), setBillingContact] as const
}

const watchClock = (onChange: () => void) => onTimePassing(onChange, MINUTE)

/** Whether a time has come. Each render looks at the clock, so a press that renders the page finds it up to date. */
const useHasCome = (time: number): boolean => useSyncExternalStore(watchClock, () => Date.now() >= time)

/**
 * Tells which steps of a checkout are complete. It reads only the cache and sends no request. A delivery or collection is
 * no longer complete once its day has passed.
 */
export function useCheckoutStatus(checkoutId: string) {
  // A field that is missing from one step's response must not make the other steps look incomplete.
  const checkout = useCachedParts(GetCheckoutStatusDataDocument, { checkoutId })?.checkout
  const isBillingComplete = isBillingInfoCompleted(useReactiveVar(checkoutItemsVar))
  const isTooLate = useHasCome(getClosingTime(checkout, useReactiveVar(savedDayVar)))
  const isDeliveryComplete = isDeliveryInfoCompleted(checkout) && !isTooLate
  const isCollectionComplete = isCollectionInfoCompleted(checkout) && !isTooLate
  const isCustomerDetailsComplete = isCustomerEmailCompleted(checkout)
  return {
    isBillingComplete,
    isDeliveryComplete,
    isCollectionComplete,
    isCustomerDetailsComplete,
    isCheckoutInformationComplete:
      isBillingComplete && isCustomerDetailsComplete && (isDeliveryComplete || isCollectionComplete),
  }
}
