/*
 * Wraps the two steps of the address search: `addressLookup` turns text into suggestions, and the
 * id of one of them gives `fullAddressLookup` the complete address. Both reject on a failed
 * status, so callers handle errors in one place.
 */
import { apiRequest } from '@/backend/request'
import { present } from '@/utils/present'

export type AddressSuggestion = { id: string; text: string }
/**
 * Each part may be missing or null, and `AddressEntry` then fills its field with an empty string.
 */
export type RetrievedAddress = {
  address_line_1?: string | null
  address_line_2?: string | null
  postal_code?: string | null
  locality?: string | null
}

/** Fetches the addresses in the shopper's country that match the text. */
export async function addressLookup(query: string, signal: AbortSignal): Promise<AddressSuggestion[]> {
  const path = `/address/lookup?query=${encodeURIComponent(query)}`
  const response = await apiRequest(path, { method: 'GET', signal })
  if (!response.ok) throw new Error('Failed to get address data')
  const body = (await response.json()) as { results?: (AddressSuggestion | null)[] | null } | null
  // The id is needed for the second request and the text is what the list shows, so an entry
  // lacking either is dropped.
  return present(body?.results).filter(({ id, text }) => id && text)
}

/** Fetches the full address of a suggestion. */
export async function fullAddressLookup(id: string): Promise<RetrievedAddress> {
  const response = await apiRequest(`/address/retrieve/${encodeURIComponent(id)}`, { method: 'GET' })
  if (!response.ok) throw new Error('Failed to get full address data')
  const body = (await response.json()) as { address?: RetrievedAddress | null } | null
  // A successful status without an address is rejected too, so callers never receive an empty
  // result.
  if (!body?.address) throw new Error('The answer holds no address')
  return body.address
}
