import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { messageOf, useLogger } from '@/utils/log'
import { useCheckoutMutations } from './useCheckoutMutations'
import { useSavedAddresses } from './useSavedAddresses'

type CheckoutShopper = Pick<UserData, 'id' | 'ochId' | 'email' | 'firstName' | 'lastName'>

const identityOf = (user: CheckoutShopper) => ({
  email: user.email,
  customerId: user.id,
  ochId: user.ochId,
  emailMarketingConsent: false,
  contact: { firstName: user.firstName ?? '', lastName: user.lastName ?? '' },
})

/**
 * Begins the checkout of a basket, or goes on with the one that was begun, and puts default choices on it. The caller tells
 * the shopper of a failure.
 */
export function useCheckoutInit() {
  const {
    checkoutId,
    createCheckout,
    createCheckoutStatus,
    addCollectionOptionToCheckout,
    addCollectionOptionToCheckoutStatus: storeStatus,
    addDeliveryOptionToCheckout,
  } = useCheckoutMutations()
  const { contactAddress } = useSavedAddresses(checkoutId).savedAddresses
  const log = useLogger()

  const startCheckout = async (basketId: string, user: CheckoutShopper): Promise<string> => {
    if (checkoutId) return checkoutId
    return createCheckout(basketId, identityOf(user)).catch((failure: unknown) => {
      log.error({
        scope: 'Checkout',
        message: `Starting checkout failure: ${messageOf(failure)}`,
        error: failure,
        meta: { checkoutId: '', basketId },
      })
      throw failure
    })
  }

  /** The person of the first saved address is to collect the order. */
  const addStoreToCheckout = async (optionId: string): Promise<void> => {
    if (!checkoutId) return
    const { firstName, lastName, phoneNumber } = contactAddress?.contact ?? {}
    const contact = { firstName: firstName ?? '', lastName: lastName ?? '', phoneNumber }
    await addCollectionOptionToCheckout(checkoutId, optionId, contact)
  }

  const addDefaultDeliveryOption = async (option: string): Promise<void> => {
    if (checkoutId) await addDeliveryOptionToCheckout(checkoutId, option)
  }

  const checkoutInitStatus = storeStatus === AsyncStatus.IDLE ? createCheckoutStatus : storeStatus
  return {
    startCheckout,
    addStoreToCheckout,
    addDefaultDeliveryOption,
    checkoutInitStatus,
    isLoading: checkoutInitStatus === AsyncStatus.LOADING,
  }
}
