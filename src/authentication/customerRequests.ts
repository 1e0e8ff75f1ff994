import { apiRequest } from '@/backend/request'
import type { RegisterCustomerAnswer, RegisterCustomerPayload } from '@/utils/authentication'

/** Rejects with what the backend says against it, for the form to show. */
export async function registerCustomer(payload: RegisterCustomerPayload): Promise<RegisterCustomerAnswer> {
  const response = await apiRequest('/customer/register', { method: 'POST', body: JSON.stringify(payload) })
  const answer: unknown = await response.json()
  if (!response.ok) throw answer
  return answer as RegisterCustomerAnswer
}
