import { useEffect, useEffectEvent } from 'react'
import { graphqlClient } from '@/backend/graphqlClient'
import { queryClient } from '@/backend/queryClient'

/** How often to check whether requests are still running, in milliseconds. */
const POLL_INTERVAL = 1000

const isWaiting = () =>
  queryClient.isFetching() > 0 ||
  [...graphqlClient.getObservableQueries()].some((query) => query.getCurrentResult().loading)

/**
 * Runs the callback once the first screen's requests have finished. Use it for work that should happen early but must
 * not compete with that screen for the network. One answer may trigger another request, so two checks in a row must
 * find the app idle.
 */
export function useOnFirstScreen(onFirstScreen: () => void): void {
  const run = useEffectEvent(onFirstScreen)
  useEffect(() => {
    let wasWaiting = true
    const timer = setInterval(() => {
      const isStillWaiting = isWaiting()
      if (!isStillWaiting && !wasWaiting) {
        clearInterval(timer)
        run()
      }
      wasWaiting = isStillWaiting
    }, POLL_INTERVAL)
    return () => clearInterval(timer)
  }, [])
}
