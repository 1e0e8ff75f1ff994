import { useEffect, useState } from 'react'
import { getLocalitiesAutoCompletions, type LocalitySuggestion } from '@/stores/localities'
import { logError } from '@/utils/log'

/** Shorter texts fit half of the country. */
const SHORTEST = 3

/** Milliseconds after which a look-up shows that it goes on. Most are done by then. */
const SLOW = 700

const none: LocalitySuggestion[] = []

/** What there is to say besides the places. */
type Outcome = 'slow' | 'unknown' | 'failed'

/** Places for a text that is being typed. What it gives stays until the next answer, unless that fails. */
export function useLocalities(query: string) {
  const [suggestions, setSuggestions] = useState(none)
  const [outcome, setOutcome] = useState<Outcome>()
  useEffect(() => {
    if (query.length < SHORTEST) {
      setOutcome(undefined)
      return setSuggestions(none)
    }
    setOutcome((held) => (held === 'failed' ? undefined : held))
    const slow = setTimeout(() => setOutcome('slow'), SLOW)
    const lookUp = new AbortController()
    let isAnswered = false
    const take = (found: LocalitySuggestion[], result?: Outcome) => {
      if (lookUp.signal.aborted) return
      clearTimeout(slow)
      isAnswered = true
      setSuggestions(found)
      setOutcome(result)
    }
    getLocalitiesAutoCompletions(query, lookUp.signal).then(
      (found = none) => take(found, found.length ? undefined : 'unknown'),
      (failure: Error) => {
        logError({ scope: 'Stores', message: 'Towns could not be looked up', error: failure })
        take(none, 'failed')
      },
    )
    return () => {
      clearTimeout(slow)
      if (!isAnswered) setSuggestions(none)
      lookUp.abort()
    }
  }, [query])
  return { suggestions, outcome }
}
