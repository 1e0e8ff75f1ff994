/*
 * Tells a component whether the app is active; any other state, such as `inactive` or
 * `background`, gives false.
 */
import { useEffect, useState } from 'react'
import { AppState } from 'react-native'

export function useIsForeground(): boolean {
  const [isForeground, setForeground] = useState(true)
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => setForeground(state === 'active'))
    return () => subscription.remove()
  }, [])
  return isForeground
}
