import { useEffect, useState } from 'react'
import { getLocalitiesAutoCompletions, type LocalitySuggestion } from '@/stores/localities'
import { logError } from '@/utils/log'

/** Shorter texts fit half of the country. */
const SHORTEST = 3

const none: LocalitySuggestion[] = []

/** Places for a text that is being typed. What it gives stays until the next answer, unless that fails. */
export function useLocalities(query: string) {
  const [suggestions, setSuggestions] = useState(none)
  const [hasFailed, setFailed] = useState(false)
  useEffect(() => {
    setFailed(false)
    if (query.length < SHORTEST) return setSuggestions(none)
    const lookUp = new AbortController()
    let isAnswered = false
    const take = (found = none) => {
      if (lookUp.signal.aborted) return
      isAnswered = true
      setSuggestions(found)
    }
    getLocalitiesAutoCompletions(query, lookUp.signal).then(take, (failure: Error) => {
      if (lookUp.signal.aborted) return
      logError({ scope: 'Stores', message: 'Towns could not be looked up', error: failure.message })
      take()
      setFailed(true)
    })
    return () => {
      if (!isAnswered) setSuggestions(none)
      lookUp.abort()
    }
  }, [query])
  return { suggestions, hasFailed }
}
