import { StyleSheet, View } from 'react-native'
import { trackTapSearchSuggestion } from '@/analytics/tracking/browse'
import { SuggestionType } from '@/backend/generated'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { Fade } from '../Fade/Fade'
import {
  SearchSuggestionsItem,
  SearchSuggestionsItemVariation1,
  SearchSuggestionsItemVariation2,
  type SearchSuggestionsItemProps,
} from './SearchSuggestionsItem'
import { useSearchSuggestionsIconChangesDecision } from './useSearchSuggestionsIconChangesDecision'

type Field = string | null

export type Suggestion = Pick<SearchSuggestionsItemProps, 'name' | 'type' | 'images'> & {
  id?: Field
  /** Brands, categories and articles have a slug. */
  slug?: Field
  /** Only categories have a path. */
  path?: Field
  /** Only products have this. Their `id` is the SKU id. */
  productId?: Field
}

/** Suggestions as the backend sends them. The list or any entry may be null. */
export type Suggestions = readonly (Suggestion | null)[] | null

type Handler = (suggestion: Suggestion, index: number) => void

export type SuggestionHandlers = Partial<
  Record<'onPressCategory' | 'onPressBrand' | 'onPressProduct' | 'onPressContent', Handler>
>

type SearchSuggestionsListProps = SuggestionHandlers & {
  searchSuggestionsListId: string
  loading: boolean
  suggestedTerms?: Suggestions
}

const designs = {
  control: SearchSuggestionsItem,
  variation1: SearchSuggestionsItemVariation1,
  variation2: SearchSuggestionsItemVariation2,
}

const styles = StyleSheet.create({
  row: { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.M },
})

/** A suggestion without a name cannot be shown. */
const isReadable = (suggestion: Suggestion | null): suggestion is Suggestion & { name: string } =>
  typeof suggestion?.name === 'string' && suggestion.name !== ''

export const hasRows = (suggestions: Suggestions | undefined): boolean =>
  Array.isArray(suggestions) && suggestions.some(isReadable)

/** The rows of one kind of suggestion. */
export function SearchSuggestionsList(props: SearchSuggestionsListProps) {
  const { searchSuggestionsListId, loading, suggestedTerms } = props
  const Item = designs[useSearchSuggestionsIconChangesDecision()]
  const handlers: Record<string, Handler | undefined> = {
    [SuggestionType.Category]: props.onPressCategory,
    [SuggestionType.Brand]: props.onPressBrand,
    [SuggestionType.Product]: props.onPressProduct,
    [SuggestionType.Content]: props.onPressContent,
  }
  if (!Array.isArray(suggestedTerms)) return null
  return suggestedTerms.map((suggestion, index) => {
    // Skipping here, rather than filtering first, lets the other suggestions keep their indexes.
    if (!isReadable(suggestion)) return null
    const { id, name, type, images } = suggestion
    return (
      <Fade key={id ?? index} visible={!loading}>
        <View style={styles.row}>
          <Item
            name={name}
            type={type}
            images={images}
            searchSuggestionsItemTestId={`${searchSuggestionsListId}-item`}
            onPress={() => {
              trackTapSearchSuggestion(id, name, type)
              handlers[type ?? '']?.(suggestion, index)
            }}
          />
        </View>
      </Fade>
    )
  })
}
