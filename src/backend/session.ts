import { onceInForeground } from '@/platform/onForeground'
import { secureStore } from '@/platform/secureStore'
import { logError } from '@/utils/log'
import { pause } from './timeLimit'

// Keeps the backend session in memory and in the secure store.
// - The stored session is loaded once. From then on a change is visible to every read at once, before it is stored.
// - A partial change is applied to the latest state, so concurrent changes do not undo each other.
// - A stored record that cannot be parsed counts as an empty session. A failed save rejects; the next change tries again.
// - If the store cannot be read, the shopper goes on as a guest, with a session in memory. What is stored stays as it is
//   for the next start, unless somebody signs in or out.
// - `getShopperGeneration` lets async work notice that the shopper has changed while it waited.

/** The id of the session's basket, and opaque values that the backend sends in headers and expects back. */
export type SessionState = {
  authorization: string | null
  sessionId: string | null
  basketItems: string | null
  orderId: string | null
  userConfirm: string | null
  userCookie: string | null
  userId: string | null
  userLuc: string | null
  basketId: string | null
}

export const SESSION_STATE_SERVICE_KEY = 'session-state-service'

export const emptyState: Readonly<SessionState> = {
  authorization: null,
  sessionId: null,
  basketItems: null,
  orderId: null,
  userConfirm: null,
  userCookie: null,
  userId: null,
  userLuc: null,
  basketId: null,
}

let current: SessionState | null = null
let loading: Promise<SessionState> | null = null
/** The JSON in the secure store, kept to skip identical writes. It is null if unknown, as after a failed write. */
let storedJson: string | null = null
/** The store could not be read. It may hold a shopper's session, which the guest's must not replace. */
let isUnread = false

/**
 * The pauses after which a failed load is repeated, in milliseconds. Android's key store may be busy for some seconds, and
 * whoever is taken for a guest then stays one until the next start.
 */
const LOAD_PAUSES = [200, 1000, 3000]

function parse(text: string | null): SessionState {
  try {
    return { ...emptyState, ...(JSON.parse(text ?? '{}') as Partial<SessionState>) }
  } catch {
    return emptyState
  }
}

async function read(attempt = 0): Promise<string | null> {
  try {
    return await secureStore.get(SESSION_STATE_SERVICE_KEY)
  } catch (failure) {
    const time = LOAD_PAUSES[attempt]
    if (time === undefined) throw failure
    await pause(time)
    // An iPhone cannot read the store while it is locked, so the next try waits until the shopper is there.
    await new Promise<void>(onceInForeground)
    return read(attempt + 1)
  }
}

/** Concurrent callers share one load, so that a slow load cannot overwrite newer values. */
function load(): Promise<SessionState> {
  loading ??= read().then(
    (text) => {
      storedJson = text ?? JSON.stringify(emptyState)
      return (current ??= parse(text))
    },
    (failure: unknown) => {
      logError({ scope: 'Session', message: 'The stored session cannot be read', error: failure })
      isUnread = true
      return (current ??= emptyState)
    },
  )
  return loading
}

export const getSessionState = async (): Promise<SessionState> => current ?? load()

/** Replaces the session at once. The promise settles when it has been stored. */
export async function setSessionState(state: SessionState): Promise<void> {
  current = state
  if (isUnread) return
  const text = JSON.stringify(state)
  if (text === storedJson) return
  storedJson = text
  try {
    await secureStore.set(SESSION_STATE_SERVICE_KEY, text)
  } catch (failure) {
    storedJson = null
    throw failure
  }
}

type Changes = Partial<SessionState>

/** Changes some fields. Pass a function if the changes depend on the current state. */
export async function setSessionStatePartial(
  changes: Changes | ((state: SessionState) => Changes),
): Promise<void> {
  if (!current) await load()
  const state = current ?? emptyState // Another change may have been made during the load.
  await setSessionState({ ...state, ...(typeof changes === 'function' ? changes(state) : changes) })
}

let shopperGeneration = 0

/**
 * Returns a counter that goes up with each sign-in, sign-out and change of region. Note it before an `await` and
 * compare it afterwards: if it differs, the result belongs to the previous shopper.
 */
export const getShopperGeneration = (): number => shopperGeneration

/**
 * Removes the signed-in shopper from the session and increases the shopper generation, at a sign-out and before each
 * sign-in. The guest's fields stay, because the basket depends on them. It never rejects: if the change cannot be
 * stored, the whole record is deleted, or the next start would continue as this shopper.
 */
export async function endSignIn(): Promise<void> {
  shopperGeneration++
  try {
    await setSessionStatePartial(({ authorization }) =>
      authorization ? { authorization: null, userId: null, userCookie: null, userConfirm: null } : {},
    )
    if (!isUnread) return
  } catch {
    // The record is deleted below.
  }
  await secureStore.remove(SESSION_STATE_SERVICE_KEY).then(
    () => (isUnread = false), // From now on changes are stored again.
    () => undefined,
  )
}
