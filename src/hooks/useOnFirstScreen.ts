import { useEffect, useEffectEvent } from 'react'
import { graphqlClient } from '@/backend/graphqlClient'
import { queryClient } from '@/backend/queryClient'

/** Between two looks at whether the app still waits for an answer, in milliseconds. */
const PAUSE = 1000

const isWaiting = () =>
  queryClient.isFetching() > 0 ||
  [...graphqlClient.getObservableQueries()].some((query) => query.getCurrentResult().loading)

/**
 * Runs once the first screen has all that it asked for: for what is wanted early, but must not take the line from what
 * the shopper looks at first. One answer may lead to the next question, so it looks twice.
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
    }, PAUSE)
    return () => clearInterval(timer)
  }, [])
}
