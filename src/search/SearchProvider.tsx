/*
 * Holds the current search term in state for the components below it, starting empty and forgotten
 * on unmount.
 */
import { useState, type PropsWithChildren } from 'react'
import { SearchContext } from './searchState'

export function SearchProvider({ children }: PropsWithChildren) {
  const [currentSearchTerm, updateSearchTerm] = useState('')
  const clearSearchTerm = () => updateSearchTerm('')
  return (
    <SearchContext value={{ currentSearchTerm, updateSearchTerm, clearSearchTerm }}>{children}</SearchContext>
  )
}
