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
 * Creates a checkout for the basket, or continues the current one, and saves default choices to it. The caller shows
 * any error.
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

  /** Saves the store, and names the contact of the first saved address as the person who collects. */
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
