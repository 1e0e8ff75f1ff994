import { AppState } from 'react-native'

const isAway = (state: unknown) => state === 'inactive' || state === 'background'

/** Calls `run` each time the app returns to the foreground. Returns the function that unsubscribes. */
export function onForeground(run: () => void): () => void {
  let last = AppState.currentState
  const subscription = AppState.addEventListener('change', (state) => {
    const wasAway = isAway(last)
    last = state
    if (wasAway && state === 'active') run()
  })
  return () => subscription.remove()
}

/**
 * Calls `run` at once or, while another app is in front, when the shopper comes back. A link by which they come back is
 * followed before that.
 */
export function onceInForeground(run: () => void): void {
  if (!isAway(AppState.currentState)) return run()
  const stopListening = onForeground(() => {
    stopListening()
    run()
  })
}

/** Calls `run` each time the app returns to the foreground, and regularly while it stays there. */
export function onTimePassing(run: () => void, interval: number): () => void {
  const timer = setInterval(() => {
    // On iOS, timers go on in the background until the system suspends the app.
    if (AppState.currentState !== 'background') run()
  }, interval)
  const stopListening = onForeground(run)
  return () => {
    clearInterval(timer)
    stopListening()
  }
}
