/*
 * Requests a wallet pass from the backend and wraps the request in a hook, which gives a component
 * a function to start it and a status to show.
 */
import { apiRequest } from '@/backend/request'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'

type PassRequest = { name: string; cardNumber: string }

/** A pass with the member's name and card, made for the phone's own wallet. */
export async function getPassRequest(parameters?: PassRequest): Promise<{ pass: unknown }> {
  if (!parameters) throw new Error('Request parameters empty')
  const { name, cardNumber } = parameters
  const query = `name=${encodeURIComponent(name)}&cardNumber=${encodeURIComponent(cardNumber)}`
  const response = await apiRequest(`/wallet/ocl?${query}`, { method: 'GET' })
  // A refused request and an answer without a pass both leave `pass` undefined, so they end in the
  // same error.
  const { pass } = response.ok ? ((await response.json()) as { pass?: unknown }) : {}
  if (!pass) throw new Error(`Failed to generate pass for user ${name}`)
  return { pass }
}

export const useGetPass = () => useAsyncStatus(getPassRequest)
