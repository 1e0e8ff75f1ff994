import { useSyncExternalStore } from 'react'
import { createStore } from '@/platform/store'

// The backend answers in any order, but what is on screen must be what will be ordered. So:
// 1. Changes to the same thing go out one after the other, and each starts from what the last one has left (`inTurn`).
// 2. What the backend said before the latest change was answered never replaces what is known. The GraphQL client asks
//    such a query again (graphqlClient.ts).

const counts = createStore({ begun: 0, ended: 0 })

/** The latest change of each thing. It settles when the next one may go out, and never rejects. */
const latest = new Map<string, Promise<unknown>>()

/** Goes up whenever the waiting changes are given up. */
let departures = 0

/** Gives up the changes that still wait, because their shopper has left. The next shopper waits for none of the others. */
export function leaveChanges(): void {
  departures++
  latest.clear()
  const { begun } = counts.get()
  counts.set({ begun, ended: begun })
}

/** Whether a change is on its way to the backend, or waits for an earlier one. */
export const isChanging = (): boolean => counts.get().begun > counts.get().ended

/** Like `isChanging`, for a component that follows it. */
export const useIsChanging = (): boolean => useSyncExternalStore(counts.subscribe, isChanging)

/** Returns how many changes have ended. If there are more than when a request was sent, its answer may be outdated. */
export const countEndedChanges = (): number => counts.get().ended

/** Returns a number that goes up with each change, when it begins and when it has ended. */
export const countChanges = (): number => counts.get().begun + counts.get().ended

/**
 * Sends a change after all earlier ones that concern one of the same `things`, whether these succeed or fail. `send` runs
 * when its turn has come, so that it can start from what they have left. It does not run if the shopper has left by
 * then. The next change waits for `finish` too, which runs after `send`, also after a failure.
 */
export function inTurn<Result>(
  things: readonly string[],
  send: () => Promise<Result>,
  finish?: () => Promise<unknown>,
): Promise<Result> {
  const startedIn = departures
  counts.set({ ...counts.get(), begun: counts.get().begun + 1 })
  const change = Promise.all(things.map((thing) => latest.get(thing)))
    .then(() => {
      if (startedIn !== departures) throw new Error('The shopper has left')
      return send()
    })
    .finally(() => {
      if (startedIn === departures) counts.set({ ...counts.get(), ended: counts.get().ended + 1 })
    })
  const turn = change
    .catch(() => undefined)
    .then(finish)
    .catch(() => undefined)
    .then(() => things.forEach((thing) => latest.get(thing) === turn && latest.delete(thing)))
  things.forEach((thing) => latest.set(thing, turn))
  return change
}
