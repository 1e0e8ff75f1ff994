import { useEffect, useState } from 'react'
import { dateUtils } from '@/regional/dates'
import { onForeground } from './onForeground'

/** Returns the time, and reads it again when the app returns to the foreground: a page may have been open for days. */
export function useNow(): Date {
  const [now, setNow] = useState(dateUtils.now)
  useEffect(() => onForeground(() => setNow(dateUtils.now())), [])
  return now
}
