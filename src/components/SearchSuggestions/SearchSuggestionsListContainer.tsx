import { ScrollView } from 'react-native'
import { DISMISS_ON_DRAG } from '@/platform/textField'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { GhostLoaderSearchSuggestionsList } from '../GhostLoader/GhostLoaderSearchSuggestionsList'
import { NoSuggestions } from './NoSuggestions'
import {
  hasRows,
  SearchSuggestionsList,
  type SuggestionHandlers,
  type Suggestions,
} from './SearchSuggestionsList'

type SearchSuggestionsListContainerProps = SuggestionHandlers & {
  searchSuggestionsListContainerTestId: string
  loading: boolean
  suggestedTerms?: Suggestions
}

const content = { flexGrow: 1, paddingTop: Spacing.M }

/** One list of suggestions, with its own loading placeholder and empty message. */
export function SearchSuggestionsListContainer(props: SearchSuggestionsListContainerProps) {
  const { searchSuggestionsListContainerTestId: id, ...list } = props
  return (
    <ScrollView
      testID={id}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={DISMISS_ON_DRAG}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={content}
    >
      {list.loading && <GhostLoaderSearchSuggestionsList />}
      {!list.loading && list.suggestedTerms && !hasRows(list.suggestedTerms) ? (
        <NoSuggestions
          accessibilityHint={translateTemplate`There is no results of product, category or brand for the searched term`}
        />
      ) : (
        <SearchSuggestionsList {...list} searchSuggestionsListId={id} />
      )}
    </ScrollView>
  )
}
