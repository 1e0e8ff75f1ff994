import { useRef } from 'react'
import { View } from 'react-native'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import {
  HorizontalScrollCategories,
  type HorizontalScrollCategoriesHandle,
} from '@/components/HorizontalScrollCategories/HorizontalScrollCategories'
import { CrossIcon } from '@/components/icons/CrossIcon'
import { useOptionsPickerState } from '@/components/OptionsPicker/OptionsPickerContext'
import { SearchForm } from '@/components/SearchForm/SearchForm'
import { SortAndFilter } from '@/components/SortAndFilter/SortAndFilter'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours, ERROR_TEXT } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import { mapProsAndCons, type Features } from '../reviewFigures'
import type { ReviewsResult } from '../reviewList'

export type Side = 'pros' | 'cons'
/** A feature can be among the pros and the cons. */
export type ChosenFeature = { side: Side; feature: string }

export type ReviewControlsProps = {
  features: Record<Side, Features | undefined>
  areFeaturesLoading: boolean
  chosen?: ChosenFeature
  onChooseFeature: (side: Side, feature: string) => void
  /** That of the reviews shown. */
  search: string
  onSearch: (term: string) => void
  onFocusSearch?: () => void
  /** With the options to sort and filter by; without it neither is offered. */
  result?: ReviewsResult
  onSort: (sort: string) => void
  onFilter: (filter: string) => void
}

const sheet = createStyles({
  container: { backgroundColor: Colours.BACKGROUND },
  chips: { marginTop: Spacing.S, marginBottom: Spacing.M },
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

const searchedText = (term: string) => translateTemplate`Showing reviews for the search '${term}'`

const asPickerOptions = (options: ReviewsResult['availableSortOptions']) =>
  present(options).map(({ id, label }) => ({ value: id ?? '', label: label ?? '' }))

type ChipsProps = Pick<ReviewControlsProps, 'features' | 'areFeaturesLoading' | 'chosen' | 'onChooseFeature'>

/** What reviewers like and what they do not: a chip shows the reviews that mention it. */
function FeatureChips({ features, areFeaturesLoading, chosen, onChooseFeature }: ChipsProps) {
  const styles = useStyles(sheet)
  const pros = useRef<HorizontalScrollCategoriesHandle>(null)
  const cons = useRef<HorizontalScrollCategoriesHandle>(null)
  const sides = [
    {
      side: 'pros',
      ref: pros,
      other: cons,
      title: translateTemplate`Pros mentioned`,
      accessibilityLabel: translateTemplate`Button to select a pro to filter reviews by`,
      accessibilityHint: translateTemplate`Selects a pro to filter reviews by`,
    },
    {
      side: 'cons',
      ref: cons,
      other: pros,
      title: translateTemplate`Cons mentioned`,
      accessibilityLabel: translateTemplate`Button to select a con to filter reviews by`,
      accessibilityHint: translateTemplate`Selects a con to filter reviews by`,
    },
  ] as const
  return sides.map(({ side, ref, other, title, ...accessibility }) => {
    const chips = mapProsAndCons(features[side])
    if (!chips.length) return null
    return (
      <View key={side}>
        <Text fontStyle={FontStyle.MEDIUM} textTestId={`reviews-${side}-text`}>
          {title}
        </Text>
        <HorizontalScrollCategories
          {...accessibility}
          ref={ref}
          horizontalScrollCategoriesTestId={`reviews-${side}`}
          // The row above an empty list is another one than that in the list.
          categories={chips.map((chip) => ({
            ...chip,
            selected: chosen?.side === side && chosen.feature === chip.value,
          }))}
          selectMultiple={false}
          disableSetSelectCategoriesEffect
          loading={areFeaturesLoading}
          onPress={(feature) => {
            other.current?.resetSelection()
            onChooseFeature(side, feature)
          }}
          style={styles.chips}
        />
      </View>
    )
  })
}

/** All by which the shopper narrows and orders the reviews. */
export function ReviewControls(props: ReviewControlsProps) {
  const { search, onSearch, result } = props
  const styles = useStyles(sheet)
  const red = useColour(ERROR_TEXT)
  const { showPicker } = useOptionsPickerState()
  return (
    <View style={styles.container}>
      <FeatureChips {...props} />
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
