import { AppState } from 'react-native'

/** Calls each time that the app comes back to the front. Returns how to stop. */
export function onForeground(run: () => void): () => void {
  let last = AppState.currentState
  const subscription = AppState.addEventListener('change', (state) => {
    const wasAway = last === 'inactive' || last === 'background'
    last = state
    if (wasAway && state === 'active') run()
  })
  return () => subscription.remove()
}
