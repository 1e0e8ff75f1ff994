import { useEffect, useState } from 'react'
import { onTimePassing } from '@/platform/onForeground'
import { dateUtils } from '@/regional/dates'

/** Returns the time to the minute. A page may stay open past midnight, or for days while the app is in the background. */
export function useNow(): Date {
  const [now, setNow] = useState(dateUtils.now)
  useEffect(() => onTimePassing(() => setNow(dateUtils.now()), 60_000), [])
  return now
}
