import { useOnLeave } from '@/navigation/service/useOnLeave'
import { useAuthentication } from '@/utils/authentication'

/**
 * Reads the shopper again each time the component's screen is left. Call it where a page of the site lets them change their
 * e-mail address, to which their orders are confirmed.
 */
export function useRefreshShopperOnLeave(): void {
  const { user, refreshAuth } = useAuthentication()
  useOnLeave(() => void (user && refreshAuth()))
}
