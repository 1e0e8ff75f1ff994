import { QueryClient } from '@tanstack/react-query'

/** Reads that are no GraphQL. Without a network they fail like any other read, so that "Try again" can show. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { networkMode: 'always', retry: 2, refetchOnWindowFocus: false } },
})
