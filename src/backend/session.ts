import { secureStore } from '@/platform/secureStore'

/** What the backend hands out in headers and expects back, and the basket that goes with it. */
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
/** The text that the store holds, as far as is known: a write that failed is made up for by the next one. */
let stored: string | null = null

function parse(text: string | null): SessionState {
  try {
    return { ...emptyState, ...(JSON.parse(text ?? '{}') as Partial<SessionState>) }
  } catch {
    return emptyState
  }
}

/** One load for all who ask first, so that a slow one cannot lay old values over newer ones. */
function load(): Promise<SessionState> {
  loading ??= secureStore.get(SESSION_STATE_SERVICE_KEY).then(
    (text) => {
      stored = text ?? JSON.stringify(emptyState)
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

/** Every later read sees it at once; the promise settles when it is stored. */
export async function setSessionState(state: SessionState): Promise<void> {
  current = state
  const text = JSON.stringify(state)
  if (text === stored) return
  stored = text
  try {
    await secureStore.set(SESSION_STATE_SERVICE_KEY, text)
  } catch (failure) {
    stored = null
    throw failure
  }
}

type Changes = Partial<SessionState>

/** With a function, the changes may depend on the state that they are made to. */
export async function setSessionStatePartial(
  changes: Changes | ((state: SessionState) => Changes),
): Promise<void> {
  if (!current) await load()
  const state = current ?? emptyState // read now: another change may have come while this one waited
  await setSessionState({ ...state, ...(typeof changes === 'function' ? changes(state) : changes) })
}

let shopper = 0

/** Another number after each sign-in and sign-out: what was asked for before it is no answer for who is there now. */
export const currentShopper = (): number => shopper

/**
 * Whoever was signed in is not any more. What a guest has too goes on: the basket hangs on it. Never rejects: a store
 * that takes nothing loses the whole record, or the next start would go on as this shopper.
 */
export async function endSignIn(): Promise<void> {
  shopper++
  await setSessionStatePartial(({ authorization }) =>
    authorization ? { authorization: null, userId: null, userCookie: null, userConfirm: null } : {},
  )
    .catch(() => secureStore.remove(SESSION_STATE_SERVICE_KEY))
    .catch(() => undefined)
}
