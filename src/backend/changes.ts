import { useSyncExternalStore } from 'react'
import { createStore } from '@/platform/store'

// The backend answers in any order, but what is on screen must be what will be ordered. So:
// 1. Changes to the same thing go out one after the other, and each starts from what the last one has left (`inTurn`).
// 2. What the backend said before the latest change was answered never replaces what is known. The GraphQL client asks
//    such a query again (graphqlClient.ts).

/** What a change concerns. */
export type Thing = `basket ${string}` | `checkout ${string}` | 'cards'

/** What can be asked about: some things, or all of a basket or of any checkout. */
type About = [Thing | 'basket' | 'checkout', ...(Thing | 'basket' | 'checkout')[]]

/** Lists the things of all changes that have begun, and of those that have ended. A shopper makes few of them. */
const changes = createStore<{ begun: readonly Thing[]; ended: readonly Thing[] }>({ begun: [], ended: [] })

const countOf = (which: 'begun' | 'ended', about: About): number =>
  changes.get()[which].filter((thing) => about.some((one) => thing === one || thing.startsWith(`${one} `)))
    .length

/** The latest change of each thing. It settles when the next one may go out, and never rejects. */
const latest = new Map<Thing, Promise<unknown>>()

/** Goes up whenever the waiting changes are given up. */
let departures = 0

/** Gives up the changes that still wait, because their shopper has left. The next shopper waits for none of the others. */
export function leaveChanges(): void {
  departures++
  latest.clear()
  const { begun } = changes.get()
  changes.set({ begun, ended: begun })
}

/**
 * Whether a change of one of these things is on its way to the backend, or waits for an earlier one. Ask only about what
 * matters, because an answer may take a minute.
 */
export const isChanging = (...about: About): boolean => countOf('begun', about) > countOf('ended', about)

/** Like `isChanging`, for a component that follows it. */
export const useIsChanging = (...about: About): boolean =>
  useSyncExternalStore(changes.subscribe, () => isChanging(...about))

/**
 * Returns how many changes of these things have ended. If there are more than when a request was sent, its answer may be
 * outdated.
 */
export const countEndedChanges = (...about: About): number => countOf('ended', about)

/** Returns a number that goes up with each change of these things, when it begins and when it has ended. */
export const countChanges = (...about: About): number => countOf('begun', about) + countOf('ended', about)

/**
 * Sends a change after all earlier ones that concern one of the same `things`, whether these succeed or fail. `send` runs
 * when its turn has come, so that it can start from what they have left. It does not run if the shopper has left by
 * then. The next change waits for `finish` too, which runs after `send`, also after a failure.
 */
export function inTurn<Result>(
  things: readonly Thing[],
  send: () => Promise<Result>,
  finish?: () => Promise<unknown>,
): Promise<Result> {
  const startedIn = departures
  const { begun, ended } = changes.get()
  changes.set({ begun: [...begun, ...things], ended })
  const change = Promise.all(things.map((thing) => latest.get(thing)))
    .then(() => {
      if (startedIn !== departures) throw new Error('The shopper has left')
      return send()
    })
    .finally(() => {
      if (startedIn !== departures) return
      const now = changes.get()
      changes.set({ ...now, ended: [...now.ended, ...things] })
    })
  const turn = change
    .catch(() => undefined)
    .then(finish)
    .catch(() => undefined)
    .then(() => things.forEach((thing) => latest.get(thing) === turn && latest.delete(thing)))
  things.forEach((thing) => latest.set(thing, turn))
  return change
}
