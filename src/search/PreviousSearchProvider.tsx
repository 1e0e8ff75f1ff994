import { useRef, useState, type PropsWithChildren } from 'react'
import { parseTexts } from '@/utils/storedTexts'
import { useOnMount } from '@/utils/useOnMount'
import { getPreviousSearchTerms, PreviousSearchContext, savePreviousSearches } from './searchState'

const MOST = 20

/** What makes room for a new term goes first, also when the term is in the list already. */
const withTerm = (terms: string[], term: string) => [
  term,
  ...terms.slice(0, MOST - 1).filter((other) => other !== term),
]

export function PreviousSearchProvider({ children }: PropsWithChildren) {
  const [previousSearches, setPreviousSearches] = useState<string[]>([])
  /** The same list, which the next of two quick changes sees at once. */
  const latest = useRef<string[]>([])
  const reading = useRef<Promise<void>>(undefined)

  const publish = (terms: string[]) => {
    latest.current = terms
    setPreviousSearches(terms)
  }
  /** Changes wait for the stored list: they would overwrite it. */
  const read = () => {
    reading.current =
      reading.current ?? getPreviousSearchTerms().then((stored) => publish(parseTexts(stored)))
    return reading.current
  }
  useOnMount(() => void read())

  const change = (terms: string[]) => {
    publish(terms)
    return savePreviousSearches(JSON.stringify(terms))
  }
  const saveSearchTerm = async (term: string) => {
    await read()
    return change(withTerm(latest.current, term))
  }
  const removeSearchTerm = async (term: string) => {
    await read()
    if (!latest.current.includes(term)) return false
    return change(latest.current.filter((other) => other !== term))
  }

  return (
    <PreviousSearchContext value={{ previousSearches, saveSearchTerm, removeSearchTerm }}>
      {children}
    </PreviousSearchContext>
  )
}
