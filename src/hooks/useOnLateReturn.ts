import { useEffect, useEffectEvent } from 'react'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { onForeground } from './onForeground'

const LATE = 60 * 60 * 1000

/**
 * Runs when the shopper comes back, from another screen or another app, to what was fetched over an hour ago. Phones keep
 * an app for days, and the prices and offers of then may be over.
 */
export function useOnLateReturn(fetchedAt: () => number, run: () => void): void {
  const isFocused = useFocusCheck()
  const runIfLate = () => {
    const time = fetchedAt()
    if (time && Date.now() - time > LATE) run()
  }
  const runIfShown = useEffectEvent(() => {
    if (isFocused()) runIfLate()
  })
  useOnFocus(runIfLate)
  useEffect(() => onForeground(() => runIfShown()), [])
}
