import { use, useEffect, useEffectEvent } from 'react'
import { PageMomentsContext } from '@/utils/freshness'

/**
 * The pause after so many failures, in milliseconds: 5 seconds, and each further one is twice as long, up to 85 minutes.
 * Browsers end a timer of more than 24 days at once.
 */
const pauseAfter = (failures: number) => 5000 * 2 ** Math.min(failures - 1, 10)

/**
 * Waits before a failed picture is asked for again, as the network may only have been down for a while. The pause ends when
 * the shopper returns to the page or to the app.
 */
export function RetryPause({ failures, onEnd }: { failures: number; onEnd: () => void }) {
  const subscribe = use(PageMomentsContext)
  const end = useEffectEvent(onEnd)
  useEffect(() => {
    const timer = setTimeout(() => end(), pauseAfter(failures))
    const stopListening = subscribe(() => end())
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [failures, subscribe])
  return null
}
