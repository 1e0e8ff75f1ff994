import { useEffect, useEffectEvent } from 'react'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { onForeground } from './onForeground'

const STALE_AFTER = 60 * 60 * 1000

/**
 * Calls `run` when the shopper returns, from another screen or app, to data that was fetched over an hour ago. Phones
 * keep an app alive for days, and the prices and offers may have expired.
 */
export function useOnLateReturn(fetchedAt: () => number, run: () => void): void {
  const isFocused = useFocusCheck()
  const runIfLate = () => {
    const time = fetchedAt()
    if (time && Date.now() - time > STALE_AFTER) run()
  }
  const runIfShown = useEffectEvent(() => {
    if (isFocused()) runIfLate()
  })
  useOnFocus(runIfLate)
  useEffect(() => onForeground(() => runIfShown()), [])
}
