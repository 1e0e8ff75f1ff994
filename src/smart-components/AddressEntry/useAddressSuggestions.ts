/*
 * Keeps one search current: each call aborts the one before it, and both outcomes check their own
 * signal before they act. An empty result leaves the earlier suggestions on the screen.
 */
import { useEffect, useRef, useState } from 'react'
import { logError } from '@/utils/log'
import { addressLookup, type AddressSuggestion } from './addressLookup'

/** Suggests addresses for the latest text. The previous suggestions stay until new ones arrive. */
export function useAddressSuggestions() {
  const [addressSuggestions, setSuggestions] = useState<AddressSuggestion[]>([])
  const latest = useRef<AbortController>(undefined)
  // Aborts the search that is current at unmounting, so its result sets no state.
  useEffect(() => () => latest.current?.abort(), [])

  const getAddressSuggestions = (query: string) => {
    latest.current?.abort()
    const { signal } = (latest.current = new AbortController())
    addressLookup(query, signal).then(
      (found) => {
        if (!signal.aborted && found.length) setSuggestions(found)
      },
      (failure: Error) => {
        // A replaced search is expected to fail, so it is not logged.
        if (signal.aborted) return
        const message = 'Failed to search for address suggestions'
        logError({ scope: 'Checkout', message, error: failure })
      },
    )
  }
  return { addressSuggestions, getAddressSuggestions }
}
