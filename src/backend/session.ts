import { secureStore } from '@/platform/secureStore'

// Keeps the backend session in memory and in the secure store.
// - The stored session is loaded once. From then on a change is visible to every read at once, before it is stored.
// - A partial change is applied to the latest state, so concurrent changes do not undo each other.
// - A stored record that cannot be parsed counts as an empty session. A failed load or save rejects; the next call
//   tries again.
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

function parse(text: string | null): SessionState {
  try {
    return { ...emptyState, ...(JSON.parse(text ?? '{}') as Partial<SessionState>) }
  } catch {
    return emptyState
  }
}

/** Concurrent callers share one load, so that a slow load cannot overwrite newer values. */
function load(): Promise<SessionState> {
  loading ??= secureStore.get(SESSION_STATE_SERVICE_KEY).then(
    (text) => {
      storedJson = text ?? JSON.stringify(emptyState)
      return (current ??= parse(text))
    },
    (failure: unknown) => {
      loading = null
      throw failure
    },
  )
  return loading
}

export const getSessionState = async (): Promise<SessionState> => current ?? load()

/** Replaces the session at once. The promise settles when it has been stored. */
export async function setSessionState(state: SessionState): Promise<void> {
  current = state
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
  await setSessionStatePartial(({ authorization }) =>
    authorization ? { authorization: null, userId: null, userCookie: null, userConfirm: null } : {},
  )
    .catch(() => secureStore.remove(SESSION_STATE_SERVICE_KEY))
    .catch(() => undefined)
}
