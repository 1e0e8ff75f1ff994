import { useEffect, useEffectEvent, useState } from 'react'
import type { InitialiseState } from '@/regional/regionConfig'
import { useLogger } from '@/utils/log'

const TIMEOUT = 10_000

/** One of the requests that the start waits for. */
type LoadItem = { state: InitialiseState; refetch(): unknown }

const deriveInitialiseState = (list: LoadItem[]): InitialiseState =>
  list.some(({ state }) => state === 'pending')
    ? 'pending'
    : list.some(({ state }) => state === 'error')
      ? 'error'
      : 'finished'

/** Tracks the progress of start-up. A timeout counts as a failure, but a late answer still recovers from it. */
export function useInitialisation(list: LoadItem[]) {
  const derived = deriveInitialiseState(list)
  const [attempt, setAttempt] = useState(0)
  const [givenUp, setGivenUp] = useState<number>()
  const log = useLogger()

  const giveUp = useEffectEvent(() => {
    setGivenUp(attempt)
    log.error({
      scope: 'AppStart',
      message: 'Failed to fetch initial service',
      error: 'Initial service timeout exceed',
    })
  })
  useEffect(() => {
    // The next wait, after a change of region, gets a fresh timeout.
    if (derived !== 'pending') return setGivenUp(undefined)
    const timer = setTimeout(() => giveUp(), TIMEOUT)
    return () => clearTimeout(timer)
  }, [derived, attempt])

  const initialiseState: InitialiseState = derived === 'pending' && givenUp === attempt ? 'error' : derived
  return {
    initialiseState,
    refetch() {
      setAttempt(attempt + 1)
      list.forEach((item) => item.refetch())
    },
  }
}
