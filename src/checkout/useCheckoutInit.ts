import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { isRequestRefused } from '@/backend/failures'
import { graphqlClient } from '@/backend/graphqlClient'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { messageOf, useLogger } from '@/utils/log'
import { GetCheckoutStatusDataDocument } from './checkoutStatus.generated'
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

/** The address to which the order will be confirmed, as far as it is known. */
const emailOf = (checkoutId: string) =>
  graphqlClient.readQuery({
    query: GetCheckoutStatusDataDocument,
    variables: { checkoutId },
    returnPartialData: true,
  })?.checkout?.customer?.email

/**
 * Creates a checkout for the basket, or continues the current one, and saves default choices to it. The caller shows
 * any error.
 */
export function useCheckoutInit() {
  const {
    checkoutId,
    createCheckout,
    createCheckoutStatus,
    addCustomerToCheckout,
    addCustomerToCheckoutStatus,
    addCollectionOptionToCheckout,
    addCollectionOptionToCheckoutStatus: storeStatus,
    addDeliveryOptionToCheckout,
  } = useCheckoutMutations()
  const { contactAddress } = useSavedAddresses(checkoutId).savedAddresses
  const log = useLogger()

  const create = (basketId: string, user: CheckoutShopper): Promise<string> =>
    createCheckout(basketId, identityOf(user)).catch((failure: unknown) => {
      log.error({
        scope: 'Checkout',
        message: `Starting checkout failure: ${messageOf(failure)}`,
        error: failure,
        meta: { checkoutId: '', basketId },
      })
      throw failure
    })

  /** The shopper may have changed their e-mail address on the site since the checkout was created. */
  const updateEmail = async (id: string, user: CheckoutShopper): Promise<void> => {
    const email = emailOf(id)
    const isOutdated = email && user.email && email.toLowerCase() !== user.email.toLowerCase()
    if (!isOutdated) return
    await addCustomerToCheckout(id, identityOf(user)).catch((failure: unknown) => {
      // The checkout may have expired, which "Pay now" finds out. Otherwise nobody could ever start another one.
      if (!isRequestRefused(failure)) throw failure
    })
  }

  const startCheckout = async (basketId: string, user: CheckoutShopper): Promise<string> => {
    const id = checkoutId ?? (await create(basketId, user))
    await updateEmail(id, user)
    return id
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

  const statuses = [storeStatus, addCustomerToCheckoutStatus, createCheckoutStatus]
  const checkoutInitStatus = statuses.find((status) => status !== AsyncStatus.IDLE) ?? AsyncStatus.IDLE
  return {
    startCheckout,
    addStoreToCheckout,
    addDefaultDeliveryOption,
    checkoutInitStatus,
    isLoading: checkoutInitStatus === AsyncStatus.LOADING,
  }
}
