import { AppState } from 'react-native'

/** Calls `run` each time the app returns to the foreground. Returns the function that unsubscribes. */
export function onForeground(run: () => void): () => void {
  let last = AppState.currentState
  const subscription = AppState.addEventListener('change', (state) => {
    const wasAway = last === 'inactive' || last === 'background'
    last = state
    if (wasAway && state === 'active') run()
  })
  return () => subscription.remove()
}
