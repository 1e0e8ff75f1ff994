import { trackBeginSearch } from '@/analytics/tracking/shopping'
import { pushInBrowse } from '@/navigation/service/pushInBrowse'
import { BrowseStackScreens } from '@/navigation/service/routes'
import { usePreviousSearch } from './searchState'

/** Gives what opens the results of a term and keeps it among the recent searches. */
export function useSubmitSearch(): (term: string) => void {
  const { saveSearchTerm } = usePreviousSearch()
  return (term) => {
    // Not every keyboard holds back the search key while the field is empty.
    if (!term.trim()) return
    pushInBrowse(BrowseStackScreens.LISTING, { query: term })
    void saveSearchTerm(term)
    trackBeginSearch(term)
  }
}
