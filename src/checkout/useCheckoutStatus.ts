import { useReactiveVar } from '@apollo/client/react'
import { checkoutItemsVar, type CheckoutItems } from '@/backend/localState'
import {
  isBillingInfoCompleted,
  isCollectionInfoCompleted,
  isCustomerEmailCompleted,
  isDeliveryInfoCompleted,
} from './checkoutRules'
import { useGetCheckoutStatusDataQuery } from './checkoutStatus.generated'

/** Returns the billing details entered so far, and their setter. Passing null for both clears them. */
export function useCachedBillingAddress() {
  const setBillingContact = (
    billingContact: CheckoutItems['billingContact'],
    billingAddress: CheckoutItems['billingAddress'],
  ) => void checkoutItemsVar({ billingContact, billingAddress })
  return [useReactiveVar(checkoutItemsVar), setBillingContact] as const
}

/** Tells which steps of a checkout are complete. It reads only the cache and sends no request. */
export function useCheckoutStatus(checkoutId: string) {
  const { data } = useGetCheckoutStatusDataQuery({
    variables: { checkoutId },
    fetchPolicy: 'cache-only',
    // A field that is missing from one step's response must not make the other steps look incomplete.
    returnPartialData: true,
  })
  const isBillingComplete = isBillingInfoCompleted(useReactiveVar(checkoutItemsVar))
  const isDeliveryComplete = isDeliveryInfoCompleted(data?.checkout)
  const isCollectionComplete = isCollectionInfoCompleted(data?.checkout)
  const isCustomerDetailsComplete = isCustomerEmailCompleted(data?.checkout)
  return {
    isBillingComplete,
    isDeliveryComplete,
    isCollectionComplete,
    isCustomerDetailsComplete,
    isCheckoutInformationComplete:
      isBillingComplete && isCustomerDetailsComplete && (isDeliveryComplete || isCollectionComplete),
  }
}
