import type { PropsWithChildren } from 'react'
import { useStoredTexts } from '@/hooks/useStoredTexts'
import { getPreviousSearchTerms, PreviousSearchContext, savePreviousSearches } from './searchState'

const MAX_TERMS = 20

/** Puts the term first. A full list drops its oldest term, even when the new term was already in it. */
const withTerm = (terms: string[], term: string) => [
  term,
  ...terms.slice(0, MAX_TERMS - 1).filter((other) => other !== term),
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
