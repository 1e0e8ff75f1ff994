import { registerRequest } from '@/platform/requestsManager/registerRequest'
import type { ConfirmPaymentMutationVariables } from './paymentRequests.generated'
import type { MakePaymentRequest } from './paymentRequests'

const load = () => import('./paymentRequests')

/** Runs at the start, before the first render. The handlers' code is loaded on the first request. */
export function registerPaymentRequests(): void {
  registerRequest('ConfirmPayment', async (payload: ConfirmPaymentMutationVariables) =>
    (await load()).confirmPayment(payload),
  )
  registerRequest('MakePayment', async (payload: MakePaymentRequest) => (await load()).makePayment(payload))
}
