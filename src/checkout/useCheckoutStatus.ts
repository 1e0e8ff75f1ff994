import { useReactiveVar } from '@apollo/client/react'
import { checkoutItemsVar, type CheckoutItems } from '@/backend/localState'
import {
  isBillingInfoCompleted,
  isCollectionInfoCompleted,
  isCustomerEmailCompleted,
  isDeliveryInfoCompleted,
} from './checkoutRules'
import { useGetCheckoutStatusDataQuery } from './checkoutStatus.generated'

/** The billing details typed in so far, and what replaces them; null for both clears them. */
export function useCachedBillingAddress() {
  const setBillingContact = (
    billingContact: CheckoutItems['billingContact'],
    billingAddress: CheckoutItems['billingAddress'],
  ) => void checkoutItemsVar({ billingContact, billingAddress })
  return [useReactiveVar(checkoutItemsVar), setBillingContact] as const
}

/** Which steps of a checkout are done, as far as the app knows. It asks nobody. */
export function useCheckoutStatus(checkoutId: string) {
  const { data } = useGetCheckoutStatusDataQuery({
    variables: { checkoutId },
    fetchPolicy: 'cache-only',
    // What one step's answer leaves out makes no other step undone.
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
