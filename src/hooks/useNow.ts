import { useEffect, useState } from 'react'
import { dateUtils } from '@/regional/dates'
import { onForeground } from './onForeground'

/** The time, read anew when the app comes back: a page may have stood open for days. */
export function useNow(): Date {
  const [now, setNow] = useState(dateUtils.now)
  useEffect(() => onForeground(() => setNow(dateUtils.now())), [])
  return now
}
