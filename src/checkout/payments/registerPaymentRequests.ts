import { registerRequest } from '@/platform/requestsManager/registerRequest'
import type { ConfirmPaymentMutationVariables } from './paymentRequests.generated'
import type { MakePaymentRequest } from './paymentRequests'

const load = () => import('./paymentRequests')

/** Called at the start, before anything shows. What the requests do loads with the first one. */
export function registerPaymentRequests(): void {
  registerRequest('ConfirmPayment', async (payload: ConfirmPaymentMutationVariables) =>
    (await load()).confirmPayment(payload),
  )
  registerRequest('MakePayment', async (payload: MakePaymentRequest) => (await load()).makePayment(payload))
}
