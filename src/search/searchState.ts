import { createContext, use } from 'react'
import { get, save } from '@/platform/asyncStore'
import { asyncNoop } from '@/utils/noop'

/** What the shopper is typing into a search field. */
export type SearchTerm = {
  currentSearchTerm: string
  updateSearchTerm(term: string): unknown
  clearSearchTerm(): unknown
}

const defaultSearchTerm: SearchTerm = {
  currentSearchTerm: '',
  updateSearchTerm: asyncNoop(true),
  clearSearchTerm: asyncNoop(''),
}

export const SearchContext = createContext(defaultSearchTerm)
export const useSearchTerm = (): SearchTerm => use(SearchContext)

/** The shopper's past searches, newest first. Both operations resolve whether the list was stored. */
export type PreviousSearch = {
  previousSearches: string[]
  saveSearchTerm(term: string): Promise<boolean>
  removeSearchTerm(term: string): Promise<boolean>
}

const defaultPreviousSearch: PreviousSearch = {
  previousSearches: [],
  saveSearchTerm: asyncNoop(true),
  removeSearchTerm: asyncNoop(true),
}

export const PreviousSearchContext = createContext(defaultPreviousSearch)
export const usePreviousSearch = (): PreviousSearch => use(PreviousSearchContext)

export const RECENT_SEARCH_ID_KEY = 'recent-searches'

/** Rejects when the storage fails. */
export const getPreviousSearchTerms = (): Promise<string | null> => get(RECENT_SEARCH_ID_KEY)

/** Resolves false when the storage fails. */
export const savePreviousSearches = (text: string): Promise<boolean> =>
  save(RECENT_SEARCH_ID_KEY, text).then(
    () => true,
    () => false,
  )
