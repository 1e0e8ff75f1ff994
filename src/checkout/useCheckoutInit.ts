import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { messageOf, useLogger } from '@/utils/log'
import { useCheckoutId } from './checkoutState'
import { useCreateCheckout } from './useCreateCheckout'

type CheckoutShopper = Pick<UserData, 'id' | 'ochId' | 'email' | 'firstName' | 'lastName'>

const identityOf = (user: CheckoutShopper) => ({
  email: user.email,
  customerId: user.id,
  ochId: user.ochId,
  emailMarketingConsent: false,
  contact: { firstName: user.firstName ?? '', lastName: user.lastName ?? '' },
})

/** Begins the checkout of a basket, or goes on with the one that was begun. The caller tells the shopper of a failure. */
export function useCheckoutInit() {
  const { checkoutId } = useCheckoutId()
  const { createCheckout, createCheckoutStatus: checkoutInitStatus } = useCreateCheckout()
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
  return { startCheckout, checkoutInitStatus, isLoading: checkoutInitStatus === AsyncStatus.LOADING }
}
