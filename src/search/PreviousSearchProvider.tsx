import type { PropsWithChildren } from 'react'
import { useStoredTexts } from '@/hooks/useStoredTexts'
import { getPreviousSearchTerms, PreviousSearchContext, savePreviousSearches } from './searchState'

const MOST = 20

/** What makes room for a new term goes first, also when the term is in the list already. */
const withTerm = (terms: string[], term: string) => [
  term,
  ...terms.slice(0, MOST - 1).filter((other) => other !== term),
]

export function PreviousSearchProvider({ children }: PropsWithChildren) {
  const [previousSearches, change] = useStoredTexts(getPreviousSearchTerms, savePreviousSearches)

  const saveSearchTerm = (term: string) => change((terms) => withTerm(terms, term))
  const removeSearchTerm = (term: string) =>
    change((terms) => (terms.includes(term) ? terms.filter((other) => other !== term) : undefined))

  return (
    <PreviousSearchContext value={{ previousSearches, saveSearchTerm, removeSearchTerm }}>
      {children}
    </PreviousSearchContext>
  )
}
