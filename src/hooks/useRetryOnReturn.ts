import { NetworkStatus } from '@apollo/client'
import { useOnFocus } from '@/navigation/service/useOnFocus'

type Query = {
  error?: unknown
  loading: boolean
  networkStatus: NetworkStatus
  refetch(): Promise<unknown>
}

/**
 * For queries whose result screens leave out when it failed to load. It is fetched again when the shopper returns: the
 * network may be back. Returns whether it is loading, which does not include these later tries. Otherwise a placeholder
 * would move the page on each return.
 */
export function useRetryOnReturn({ error, loading, networkStatus, refetch }: Query): boolean {
  useOnFocus(() => {
    if (error) void refetch()
  })
  return loading && networkStatus !== NetworkStatus.refetch
}
