import { useEffect, useState } from 'react'
import { getLocalitiesAutoCompletions, type LocalitySuggestion } from '@/stores/localities'
import { logError } from '@/utils/log'

/** A shorter text would match half of the country. */
const MIN_QUERY_LENGTH = 3

/** A look-up shows a loading state after this many milliseconds. Most finish sooner. */
const LOADING_DELAY = 700

const none: LocalitySuggestion[] = []

/** The states of a look-up that are shown to the shopper. */
type Outcome = 'slow' | 'unknown' | 'failed'

/** Finds places for a text as it is typed. The results stay until the next look-up succeeds or fails. */
export function useLocalities(query: string) {
  const [suggestions, setSuggestions] = useState(none)
  const [outcome, setOutcome] = useState<Outcome>()
  useEffect(() => {
    if (query.length < MIN_QUERY_LENGTH) {
      setOutcome(undefined)
      return setSuggestions(none)
    }
    setOutcome((held) => (held === 'failed' ? undefined : held))
    const slow = setTimeout(() => setOutcome('slow'), LOADING_DELAY)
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
