import { trackBeginSearch } from '@/analytics/tracking/shopping'
import { pushInBrowse } from '@/navigation/service/pushInBrowse'
import { BrowseStackScreens } from '@/navigation/service/routes'
import { usePreviousSearch } from './searchState'

/** Returns a function that opens the results for a term and saves the term among the recent searches. */
export function useSubmitSearch(): (term: string) => void {
  const { saveSearchTerm } = usePreviousSearch()
  return (term) => {
    // Not every keyboard disables the search key while the field is empty.
    if (!term.trim()) return
    pushInBrowse(BrowseStackScreens.LISTING, { query: term })
    void saveSearchTerm(term)
    trackBeginSearch(term)
  }
}
