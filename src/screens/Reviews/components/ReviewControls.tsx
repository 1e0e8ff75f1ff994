/*
 * Lays out the controls above the reviews: chips for pros and cons, the search field, the line
 * about the active search, and the links for sorting and filtering. It holds no choices itself.
 * The active search and chip come in as props, the current sort and filter come with the result,
 * and changes go out through the callbacks. The owner then has to pass the new values back in for
 * the controls to show them.
 */
import { View } from 'react-native'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { CrossIcon } from '@/components/icons/CrossIcon'
import { useOptionsPickerState } from '@/components/OptionsPicker/OptionsPickerContext'
import { SearchForm } from '@/components/SearchForm/SearchForm'
import { SortAndFilter } from '@/components/SortAndFilter/SortAndFilter'
import { Text } from '@/components/Text/Text'
import { useAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { Colours, ERROR_TEXT } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import type { Features } from '../reviewFigures'
import type { ReviewsResult } from '../reviewList'
import { FeatureChips, type Side } from './FeatureChips'

/** A feature can be among the pros and the cons. */
export type ChosenFeature = { side: Side; feature: string }

/**
 * A side whose features are undefined or empty gets no chips. This also controls timing:
 * FeatureChips keeps the features of its first render, so it must not be mounted before they have
 * arrived.
 */
export type ReviewControlsProps = {
  features: Record<Side, Features | undefined>
  areFeaturesLoading: boolean
  chosen?: ChosenFeature
  /**
   * Called on a press of a chip, including the one already chosen. The owner has to decide what a
   * repeated press means, since nothing is toggled here.
   */
  onChooseFeature: (side: Side, feature: string) => void
  /** The search term of the reviews that are shown. */
  search: string
  /**
   * Receives the submitted term, or an empty string when the shopper presses the link that clears
   * the search.
   */
  onSearch: (term: string) => void
  onFocusSearch?: () => void
  /** Supplies the sort and filter options. Without it, neither is offered. */
  result?: ReviewsResult
  /**
   * Receives the id of the picked option, for example 'RATING_ASCENDING', not its label.
   */
  onSort: (sort: string) => void
  onFilter: (filter: string) => void
}

/**
 * The colours depend on the theme, so this sheet must go through useStyles before its styles are
 * used. The automatic left margin in 'end' pushes the sort and filter links to the right, also
 * when the clear link is absent.
 */
const sheet = createStyles({
  container: { backgroundColor: Colours.BACKGROUND },
  searched: { marginTop: Spacing.S },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacing.S,
    marginTop: Spacing.M,
    marginBottom: Spacing.M,
  },
  end: { marginLeft: 'auto' },
})

/**
 * Serves both the visible line and the spoken announcement, which keeps the two the same.
 */
const searchedText = (term: string) => translateTemplate`Showing reviews for the search '${term}'`

/**
 * The picker wants plain strings, so a null id or label becomes an empty one. The filter options
 * go through here too.
 */
const asPickerOptions = (options: ReviewsResult['availableSortOptions']) =>
  present(options).map(({ id, label }) => ({ value: id ?? '', label: label ?? '' }))

/** The controls for searching, filtering and sorting the reviews. */
export function ReviewControls(props: ReviewControlsProps) {
  const { features, chosen, search, onSearch, result } = props
  const styles = useStyles(sheet)
  // Resolved once and used for both the text and the icon of the clear link, so that they match.
  const red = useColour(ERROR_TEXT)
  const { showPicker } = useOptionsPickerState()
  // Without a search the argument is false, not a text with an empty term. The hook itself is
  // called on each render, as hooks must not be conditional.
  useAnnouncement(!!search && searchedText(search))
  return (
    <View style={styles.container}>
      {(['pros', 'cons'] as const).map(
        (side) =>
          present(features[side]).length > 0 && (
            <FeatureChips
              key={side}
              side={side}
              features={features[side]}
              chosen={chosen?.side === side ? chosen.feature : undefined}
              loading={props.areFeaturesLoading}
              onChoose={(feature) => props.onChooseFeature(side, feature)}
            />
          ),
      )}
      <SearchForm
        placeholder={translateTemplate`Search by keyword or phrase`}
        a11yLabel={translateTemplate`Reviews search input`}
        a11yHint={translateTemplate`Search for reviews with a keyword or phrase`}
        initialValues={{ term: search }}
        onFocus={props.onFocusSearch}
        onSubmit={({ term }) => onSearch(term)}
      />
      {!!search && (
        <Text
          fontStyle={FontStyle.MEDIUM}
          textTestId="reviews-search-term-description"
          accessibilityLiveRegion="polite"
          style={styles.searched}
        >
          {searchedText(search)}
        </Text>
      )}
      <View style={styles.row}>
        {!!search && (
          <FauxLink
            fauxLinkTestId="reviews-clear-search-button"
            accessibilityRole="button"
            text={translateTemplate`Clear search`}
            textStyle={{ color: red }}
            icon={<CrossIcon svgTestID="reviews-clear-search-button-icon" size={20} color={red} />}
            onPress={() => onSearch('')}
          />
        )}
        {result && (
          <View style={styles.end}>
            <SortAndFilter
              testID="reviews"
              sort={{
                accessibilityLabel: translateTemplate`Select a sorting option`,
                accessibilityHint: translateTemplate`Opens the options to sort the current list of reviews`,
                // The picker starts at the sort that the backend reports in the result, so it
                // matches the list on screen. The choice leaves through onSubmit and goes straight
                // to the owner.
                onPress: () =>
                  showPicker({
                    title: translateTemplate`Sort reviews`,
                    submitText: translateTemplate`Update sort`,
                    options: asPickerOptions(result.availableSortOptions),
                    initialValue: result.currentSort ?? '',
                    onSubmit: props.onSort,
                  }),
              }}
              filter={{
                accessibilityLabel: translateTemplate`Select a filter option`,
                accessibilityHint: translateTemplate`Opens the options to filter the current list of reviews`,
                // Works like sorting but with the filter's own options, current value and
                // callback. Both use the same showPicker, so the title and the button text are
                // what tells the shopper which one is open.
                onPress: () =>
                  showPicker({
                    title: translateTemplate`Filter reviews`,
                    submitText: translateTemplate`Update filter`,
                    options: asPickerOptions(result.availableFilterOptions),
                    initialValue: result.currentFilter ?? '',
                    onSubmit: props.onFilter,
                  }),
              }}
            />
          </View>
        )}
      </View>
    </View>
  )
}
