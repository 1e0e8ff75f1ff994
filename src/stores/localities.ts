import { apiRequest } from '@/backend/request'
import { messageOf } from '@/utils/log'
import { present } from '@/utils/present'

/** A town or postcode. */
export type LocalitySuggestion = {
  id: string
  description: string
  location: { lat: number; lng: number }
}

const FAILED = 'Failed to get locality auto completions'

async function lookUp(query: string, signal: AbortSignal): Promise<LocalitySuggestion[]> {
  const path = `/localities/autocomplete?query=${encodeURIComponent(query)}`
  const response = await apiRequest(path, { method: 'GET', signal })
  if (!response.ok) throw new Error(FAILED)
  const places = (await response.json()) as (LocalitySuggestion | null)[]
  return present(places).filter(({ description, location }) => {
    const { lat, lng } = location ?? {}
    return description && typeof lat === 'number' && typeof lng === 'number'
  })
}

/** Returns places whose name or postcode matches the text, or nothing if the look-up was cancelled. */
export async function getLocalitiesAutoCompletions(
  query: string,
  signal: AbortSignal,
): Promise<LocalitySuggestion[] | undefined> {
  try {
    return await lookUp(query, signal)
  } catch (failure) {
    if (signal.aborted) return undefined
    throw new Error(`${FAILED}: ${messageOf(failure)}`)
  }
}
