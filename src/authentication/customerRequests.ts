import { ServerError } from '@apollo/client/errors'
import { parseBody } from '@/backend/request'
import { sendRestWrite } from '@/backend/sendRestWrite'
import type { RegisterCustomerAnswer, RegisterCustomerPayload } from '@/utils/authentication'

/** Registers a customer. It rejects with the backend's error body, which the form shows. */
export async function registerCustomer(payload: RegisterCustomerPayload): Promise<RegisterCustomerAnswer> {
  const answer = await sendRestWrite<RegisterCustomerAnswer>('POST', '/customer/register', payload).catch(
    (failure: unknown) => {
      throw ServerError.is(failure) ? parseBody(failure.bodyText) : failure
    },
  )
  // The status says that the account was created, even if the body cannot be read.
  return { email: payload.signupDetails.email, wasGuest: false, ...answer }
}
