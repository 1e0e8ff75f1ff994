import { notifyManager, QueryClient } from '@tanstack/react-query'
import { isWorthAnotherTry } from './failures'

/** Runs the reads that are not GraphQL. Offline they fail instead of pausing, so that "Try again" can be shown. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      retry: (failures, failure) => failures < 2 && isWorthAnotherTry(failure),
      // The delay is random, so that all clients do not retry at the same moment after an outage.
      retryDelay: (failures) => (500 + 1000 * Math.random()) * 2 ** failures,
      refetchOnWindowFocus: false,
    },
  },
})

// This renders results at once. The default scheduler leaves a gap in which the page is painted once more for nothing.
notifyManager.setScheduler(queueMicrotask)
