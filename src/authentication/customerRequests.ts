import { apiRequest } from '@/backend/request'
import type { RegisterCustomerAnswer, RegisterCustomerPayload } from '@/utils/authentication'

/** Rejects with what the backend says against it, for the form to show. */
export async function registerCustomer(payload: RegisterCustomerPayload): Promise<RegisterCustomerAnswer> {
  const response = await apiRequest('/customer/register', { method: 'POST', body: JSON.stringify(payload) })
  // The status tells whether there is an account now, also where nothing can be read beside it.
  const answer = (await response.json().catch(() => null)) as RegisterCustomerAnswer | null
  if (!response.ok) throw answer
  return { email: payload.signupDetails.email, wasGuest: false, ...answer }
}
