import { createContext, use, useEffect, useEffectEvent, useRef } from 'react'
import { onTimePassing } from '@/platform/onForeground'

// Phones keep the app, and what it has fetched, for days. This says when that has to be fetched again.

export const MINUTE = 60_000
export const HOUR = 60 * MINUTE

/**
 * Whether something was fetched too long ago to be shown as today's. What was never fetched is not out of date. A time far
 * in the future comes from a clock that was wrong, and says nothing.
 */
export const isOutdated = (fetchedAt = 0, after = HOUR): boolean =>
  fetchedAt > 0 && Math.abs(Date.now() - fetchedAt) > after

/** How often the data of an open page is checked. */
export const CHECK_INTERVAL = 10 * MINUTE

/**
 * Subscribes to the moments at which a component has to check the age of its data. The navigators supply those of the page
 * around it. A component outside all pages, such as a provider, is always on show.
 */
export const PageMomentsContext = createContext((check: () => void) => onTimePassing(check, CHECK_INTERVAL))

/**
 * Calls `check` when the component mounts, when the shopper returns to its page from another one or to the app, and every
 * ten minutes while the page stays open. There, fetch again what `isOutdated`. The generated query hooks do so already. A
 * component that turns from one thing to another passes its `subject`, and is checked then as well.
 */
export function useFreshnessCheck(check: () => void, subject?: string): void {
  const subscribe = use(PageMomentsContext)
  const runLatest = useEffectEvent(check)
  useEffect(() => {
    runLatest()
    return subscribe(() => runLatest())
  }, [subscribe, subject])
}

/**
 * Returns a function that tells whether `answer` is out of date. It counts as fetched when the component first has it, so
 * pass an object that each fetch makes anew.
 */
export function useIsOutdated(answer: object | undefined): (after?: number) => boolean {
  const arrivedAt = useRef(0)
  useEffect(() => {
    arrivedAt.current = answer ? Date.now() : 0
  }, [answer])
  return (after) => isOutdated(arrivedAt.current, after)
}
