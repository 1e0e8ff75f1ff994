import { apiRequest } from '@/backend/request'
import type { RegisterCustomerAnswer, RegisterCustomerPayload } from '@/utils/authentication'

/** Registers a customer. It rejects with the backend's error body, which the form shows. */
export async function registerCustomer(payload: RegisterCustomerPayload): Promise<RegisterCustomerAnswer> {
  const response = await apiRequest('/customer/register', { method: 'POST', body: JSON.stringify(payload) })
  // The status tells whether the account was created, even if the body cannot be read.
  const answer = (await response.json().catch(() => null)) as RegisterCustomerAnswer | null
  if (!response.ok) throw answer
  return { email: payload.signupDetails.email, wasGuest: false, ...answer }
}
