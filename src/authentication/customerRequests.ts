import { apiRequest } from '@/backend/request'
import type { RegisterCustomerAnswer, RegisterCustomerPayload } from '@/utils/authentication'

/** Tells the backend who has signed in. What it thinks of that stands in the session headers of its answer. */
export const authorize = async (token: string): Promise<void> =>
  void (await apiRequest('/authorization', { method: 'POST', body: JSON.stringify({ token }) }))

/** Rejects with what the backend says against it, for the form to show. */
export async function registerCustomer(payload: RegisterCustomerPayload): Promise<RegisterCustomerAnswer> {
  const response = await apiRequest('/customer/register', { method: 'POST', body: JSON.stringify(payload) })
  const answer: unknown = await response.json()
  if (!response.ok) throw answer
  return answer as RegisterCustomerAnswer
}
