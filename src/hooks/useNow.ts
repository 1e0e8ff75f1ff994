import { useEffect, useState } from 'react'
import { dateUtils } from '@/regional/dates'
import { onForeground } from './onForeground'

/** Returns the time to the minute. A page may stay open past midnight, or for days while the app is in the background. */
export function useNow(): Date {
  const [now, setNow] = useState(dateUtils.now)
  useEffect(() => {
    const readTime = () => setNow(dateUtils.now())
    const timer = setInterval(readTime, 60_000)
    const stopListening = onForeground(readTime)
    return () => {
      clearInterval(timer)
      stopListening()
    }
  }, [])
  return now
}
