/*
 * Shows the state of a search from its props alone: a loader, rows of suggestions, an error notice
 * or a message that nothing was found. The lists and the loading flag decide whether there is
 * anything to list, and onRetry then tells a failure from an empty result. Both decisions use
 * hasRows, which applies the same name test as the list does when it skips entries. Categories
 * come first without a heading of their own, and the other kinds follow in sections. The button
 * for all results stays outside the scroll view, so it remains in place in each state.
 */
import type { ComponentProps } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useLeaflineTabEnabled } from '@/analytics/experiments'
import { useAnnouncement } from '@/platform/screenReader'
import { DISMISS_ON_DRAG } from '@/platform/textField'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Button } from '../Button/Button'
import { GhostLoaderSearchSuggestionsList } from '../GhostLoader/GhostLoaderSearchSuggestionsList'
import { LiveRegion } from '../LiveRegion/LiveRegion'
import { ErrorNotice } from '../Overlay/ErrorNotice'
import { SheetContainer } from '../SheetContainer/SheetContainer'
import { Text } from '../Text/Text'
import { NoSuggestions } from './NoSuggestions'
import {
  hasRows,
  SearchSuggestionsList,
  type SuggestionHandlers,
  type Suggestions,
} from './SearchSuggestionsList'

type SearchSuggestionsProps = SuggestionHandlers & {
  /**
   * Goes only into the accessibility texts. Nothing here filters by it, so the lists must already
   * belong to this term.
   */
  currentSearchTerm: string
  /**
   * While this is true the loader shows, and rows from earlier suggestions stay mounted with their
   * Fade set to not visible. Neither the error nor the empty message appears.
   */
  loading: boolean
  /**
   * Undefined, null, an empty list and a list without named entries all count as having no rows.
   * The same holds for the other three lists.
   */
  categorySuggestions?: Suggestions
  brandSuggestions?: Suggestions
  productSuggestions?: Suggestions
  contentSuggestions?: Suggestions
  /** Fetches again. Pass it only when fetching has failed, which is different from having no suggestions. */
  onRetry?: () => void
  /**
   * Can be called in each state, also during loading and after a failure, because its button does
   * not depend on the suggestions.
   */
  onSearchAllResults: () => void
}

/**
 * The content grows to fill the scroll view when it is short, and the outcome then takes the
 * height that is left inside it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, paddingTop: Spacing.S },
  outcome: { flexGrow: 1 },
  // The notice does not stretch, so that its button stays near its text and apart from the button below.
  notice: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  heading: { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.S },
})

/**
 * The accessibility texts that contain the term. For the term rose, the untranslated brands text
 * is "List with matching brands for the term rose".
 */
const texts = (term: string) => ({
  suggestions: translateTemplate`The suggested results for term ${term}`,
  brands: translateTemplate`List with matching brands for the term ${term}`,
  products: translateTemplate`List with matching products for the term ${term}`,
  articles: translateTemplate`List with matching content for the term ${term}`,
  all: translateTemplate`Takes you to the product listing page for term ${term}`,
  allHint: translateTemplate`See all results for term ${term}`,
})

type HeadingProps = { id: string; title: string; label: string; hint: string }

/**
 * Screen readers read the label in place of the visible title, so the label can name the term
 * while the title stays short. The header role lets their users jump from one heading to the next.
 */
const Heading = ({ id, title, label, hint }: HeadingProps) => (
  <Text
    textTestId={id}
    fontStyle={FontStyle.HEADING_THREE}
    accessibilityRole="header"
    accessibilityLabel={label}
    accessibilityHint={hint}
    style={styles.heading}
  >
    {title}
  </Text>
)

/**
 * The props of the heading and of the list in one flat object. Section takes out the four for the
 * heading and passes the rest on.
 */
type SectionProps = HeadingProps & ComponentProps<typeof SearchSuggestionsList>

/**
 * Leaves out the heading together with the list when no entry has a name. A list of null and an
 * entry with an empty name renders nothing, while one more entry with a name brings the heading
 * and one row.
 */
const Section = ({ id, title, label, hint, ...list }: SectionProps) =>
  hasRows(list.suggestedTerms) ? (
    <>
      <Heading id={id} title={title} label={label} hint={hint} />
      <SearchSuggestionsList {...list} />
    </>
  ) : null

/** Shows suggestions for the term typed so far, above a button that leads to all results. */
export function SearchSuggestions(props: SearchSuggestionsProps) {
  const { currentSearchTerm, loading, onRetry } = props
  // The press handlers stay in props, and each list below gets just the one for its own kind. The
  // list looks its handler up by the type of the suggestion, so an entry of another type would
  // find none, and a tap on it would only be tracked.
  const { categorySuggestions, brandSuggestions, productSuggestions, contentSuggestions } = props
  const { isLeaflineTabEnabled } = useLeaflineTabEnabled()
  const labels = texts(currentSearchTerm)
  const hasAny = [categorySuggestions, brandSuggestions, productSuggestions, contentSuggestions].some(hasRows)
  // Loading counts as having a list, so that "No results" is not shown or announced before the
  // answer is there.
  const hasList = loading || hasAny
  // The condition sits in the argument because a hook must run on every render. It gives false
  // while there is a list, and otherwise the failure text if onRetry is set or "No results" if it
  // is not.
  useAnnouncement(
    !hasList && (onRetry ? translateTemplate`Something went wrong` : translateTemplate`No results`),
  )
  // With "handled", a tap on a row works at once while the keyboard is open. By default the first
  // tap would only close the keyboard.
  return (
    <View style={styles.screen}>
      <ScrollView
        testID="search-suggestions"
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={DISMISS_ON_DRAG}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {loading && <GhostLoaderSearchSuggestionsList />}
        {hasList && (
          <View testID="search-suggestions-list">
            {hasAny && (
              <Heading
                id="search-suggestions-title"
                title={translateTemplate`Search suggestions`}
                label={labels.suggestions}
                hint={translateTemplate`Search suggestions`}
              />
            )}
            <SearchSuggestionsList
              searchSuggestionsListId="search-suggestions-categories"
              loading={loading}
              suggestedTerms={categorySuggestions}
              onPressCategory={props.onPressCategory}
            />
            <Section
              id="search-suggestions-brand-title"
              searchSuggestionsListId="search-suggestions-brand"
              title={translateTemplate`Matching brands`}
              label={labels.brands}
              hint={translateTemplate`Matching brands with the term used`}
              loading={loading}
              suggestedTerms={brandSuggestions}
              onPressBrand={props.onPressBrand}
            />
            <Section
              id="search-suggestions-product-title"
              searchSuggestionsListId="search-suggestions-products"
              title={translateTemplate`Matching products`}
              label={labels.products}
              hint={translateTemplate`Matching products with the term used`}
              loading={loading}
              suggestedTerms={productSuggestions}
              onPressProduct={props.onPressProduct}
            />
            {isLeaflineTabEnabled && (
              <Section
                id="search-suggestions-content-title"
                searchSuggestionsListId="search-suggestions-content"
                title={translateTemplate`Articles`}
                label={labels.articles}
                hint={translateTemplate`Matching content with the term used`}
                loading={loading}
                suggestedTerms={contentSuggestions}
                onPressContent={props.onPressContent}
              />
            )}
          </View>
        )}
        {/* The live region is always mounted, so that screen readers announce changes while the field has the
            focus. */}
        <LiveRegion style={styles.outcome}>
          {!hasList &&
            (onRetry ? (
              <ErrorNotice
                errorNoticeTestId="search-suggestions-error"
                onPressCta={onRetry}
                containerStyles={styles.notice}
              />
            ) : (
              <NoSuggestions
                accessibilityHint={translateTemplate`There are no results of product, category or brand for the searched term`}
              />
            ))}
        </LiveRegion>
      </ScrollView>
      <SheetContainer boxShadow>
        <Button
          type="primary"
          touchableTestId="search-suggestions-touchable"
          textTestId="search-suggestions-touchable-text"
          text={translateTemplate`See all results`}
          accessibilityLabel={labels.all}
          accessibilityHint={labels.allHint}
          onPress={props.onSearchAllResults}
        />
      </SheetContainer>
    </View>
  )
}
