import { DecisionKeys, useVariant } from '@/analytics/experiments'

/** Chooses the design of the rows of suggestions. */
export const useSearchSuggestionsIconChangesDecision = () =>
  useVariant(DecisionKeys.SEARCH_SUGGESTIONS_ICON_CHANGES)
