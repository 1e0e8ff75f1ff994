import { notifyManager, QueryClient } from '@tanstack/react-query'
import { isWorthAnotherTry } from './failures'

/** Reads that are no GraphQL. Without a network they fail like any other read, so that "Try again" can show. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      retry: (failures, failure) => failures < 2 && isWorthAnotherTry(failure),
      // At random, or everybody would come back at the same moment after an outage.
      retryDelay: (failures) => (500 + 1000 * Math.random()) * 2 ** failures,
      refetchOnWindowFocus: false,
    },
  },
})

// Answers are drawn at once. The library's own way leaves a gap, in which the page is painted once more for nothing.
notifyManager.setScheduler(queueMicrotask)
