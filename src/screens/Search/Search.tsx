/*
 * Shows suggestions for the typed term, or the recent searches while there is no term. The term is
 * shared state that the header's field changes; useShownTerm passes it on only while this screen
 * is focused, and the query runs for whatever it returns. Pressing a suggestion pushes a listing
 * or detail page or opens a link, and does not save the term. Only a recent search that is pressed
 * is saved from here directly, while "all results" goes through the shared submit.
 */
import { useEffect, useState } from 'react'
import { trackTapRecentSearch } from '@/analytics/tracking/browse'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import { AboveKeyboard } from '@/components/AboveKeyboard/AboveKeyboard'
import { Screen } from '@/components/Screen/Screen'
import { SearchSuggestions } from '@/components/SearchSuggestions/SearchSuggestions'
import type { Suggestion } from '@/components/SearchSuggestions/SearchSuggestionsList'
import { openLink } from '@/navigation/service/openLink'
import { pushInBrowse } from '@/navigation/service/pushInBrowse'
import { BrowseStackScreens } from '@/navigation/service/routes'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { usePreviousSearch, useSearchTerm } from '@/search/searchState'
import { useSubmitSearch } from '@/search/useSubmitSearch'
import { PreviousSearchList } from '@/smart-components/PreviousSearch/PreviousSearchList'
import { logError } from '@/utils/log'
import { SearchSuggestionsDocument, useSearchSuggestionsQuery } from './SearchSuggestions.generated'

const openBrand = ({ slug, name }: Suggestion) =>
  pushInBrowse(BrowseStackScreens.LISTING, { brand: { slug: slug ?? '', name: name ?? undefined } })

const openCategory = ({ slug, name, path }: Suggestion) =>
  pushInBrowse(BrowseStackScreens.LISTING, {
    title: name ?? undefined,
    categorySlug: slug ?? undefined,
    path: path ?? undefined,
  })

const openProduct = ({ id, name, productId }: Suggestion, listIndex: number) =>
  pushInBrowse(BrowseStackScreens.DETAIL, {
    productData: { id, name, product: { id: productId } },
    analytics: { listId: 'search', listName: 'Search', listIndex },
  })

/**
 * An empty slug falls back as well as a null one, which `??` would let through.
 */
const openArticle = ({ slug }: Suggestion) => void openLink(slug || 'the-leafline', { isInPlace: true })

/**
 * Several search screens can be open. A covered one ignores changes of the term until it is shown again. Blanks alone
 * count as no term, because nobody can search for them.
 */
function useShownTerm() {
  const { currentSearchTerm } = useSearchTerm()
  const isFocused = useIsFocused()
  const [term, setTerm] = useState(currentSearchTerm)
  // Setting state during render makes React render again at once, before it shows the old term.
  // The comparison stops this from looping, since both terms are equal the next time.
  if (isFocused && term !== currentSearchTerm) setTerm(currentSearchTerm)
  // Trimming only decides whether there is a term: two blanks give an empty string, but "Tea " is
  // returned with its blank.
  return term.trim() && term
}

/** The content below the search field. The field itself is part of the stack's header. */
export function Search() {
  const term = useShownTerm()
  const { saveSearchTerm } = usePreviousSearch()
  const submit = useSubmitSearch()
  const { data, loading, error, refetch } = useSearchSuggestionsQuery({
    ...askAgainIfNull(SearchSuggestionsDocument, { term }),
    skip: !term,
  })
  // As an effect on the error, this logs once for each new error and not on every render.
  useEffect(() => {
    if (error) logError({ scope: 'Search', message: 'No suggestions came', error })
  }, [error])

  const suggestions = data?.searchSuggestions
  return (
    <Screen analyticsName="Search" screenTestId="search-screen">
      <AboveKeyboard>
        {term ? (
          <SearchSuggestions
            currentSearchTerm={term}
            loading={loading}
            categorySuggestions={suggestions?.categories}
            brandSuggestions={suggestions?.brands}
            productSuggestions={suggestions?.products}
            contentSuggestions={suggestions?.content}
            onPressCategory={openCategory}
            onPressBrand={openBrand}
            onPressProduct={openProduct}
            onPressContent={openArticle}
            // Without any suggestions the response holds empty lists, so null is a failure too.
            onRetry={suggestions ? undefined : () => void refetch()}
            onSearchAllResults={() => submit(term)}
          />
        ) : (
          <PreviousSearchList
            submitPreviousSearch={(previous) => {
              // The stored term is passed directly, because the shared term is still empty here.
              // Navigation does not wait for the save.
              trackTapRecentSearch(previous)
              pushInBrowse(BrowseStackScreens.LISTING, { query: previous })
              void saveSearchTerm(previous)
            }}
          />
        )}
      </AboveKeyboard>
    </Screen>
  )
}
