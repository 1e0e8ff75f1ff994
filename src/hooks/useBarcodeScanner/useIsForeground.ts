import { useEffect, useState } from 'react'
import { AppState } from 'react-native'

/** Whether the app is what the shopper looks at. */
export function useIsForeground(): boolean {
  const [isForeground, setForeground] = useState(true)
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => setForeground(state === 'active'))
    return () => subscription.remove()
  }, [])
  return isForeground
}
