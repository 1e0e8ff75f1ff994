/*
 * Fills the shared empty state with the icon and texts for a search without suggestions. The
 * caller supplies the accessibility hint, which can say what was searched.
 */
import { translateTemplate } from '@/regional/translation'
import { NoResultsIcon } from '../icons/NoResultsIcon'
import { NoResults } from '../NoResults/NoResults'

export const NoSuggestions = ({ accessibilityHint }: { accessibilityHint: string }) => (
  <NoResults
    noResultsTestId="search-suggestions-list-no-results"
    Icon={NoResultsIcon}
    title={translateTemplate`No results`}
    text={translateTemplate`Sorry, we have no results for that term`}
    accessibilityLabel={translateTemplate`No results`}
    accessibilityHint={accessibilityHint}
  />
)
