import { useEffect, useRef } from 'react'
import { useOnLateReturn } from './useOnLateReturn'

type Query = {
  data?: unknown
  /** The old answer, after a failed refetch. */
  previousData?: unknown
  loading: boolean
  error?: unknown
  refetch(): Promise<unknown>
}

/** Holds when each query was last answered. Its answer may stay in the cache for days, and outlive the screen. */
const answeredAt = new Map<string, number>()

/**
 * Fetches a query again when the shopper returns to what was fetched over an hour ago, also if a new screen has taken it
 * from the cache. Meanwhile the old answer can stay on screen. The key tells the query and its variables from all
 * others.
 */
export function useRefetchOnLateReturn(query: Query, key: string): void {
  const { data, previousData, loading, error, refetch } = query
  const wasLoading = useRef(loading)
  useEffect(() => {
    if (wasLoading.current && !loading && !error) answeredAt.set(key, Date.now())
    wasLoading.current = loading
  }, [loading, error, key])
  useOnLateReturn(
    () => ((data ?? previousData) && !loading ? (answeredAt.get(key) ?? 0) : 0),
    () => void refetch(),
  )
}
