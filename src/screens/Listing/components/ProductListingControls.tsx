/*
 * Frames a product list with its title, item count, sort and filter buttons, and holds the filter
 * sheet. Choices go up through the two callbacks, and the new selection, options and count come
 * back as props, so the only state kept here is whether the sheet is open. Sorting uses the
 * options picker and filtering uses the sheet; the handler of one closes the other, so that the
 * two do not overlap.
 */
import { useState, type ReactNode } from 'react'
import { View } from 'react-native'
import {
  trackTapClearFilter,
  trackTapFilter,
  trackTapSort,
  trackTapUpdateFilters,
} from '@/analytics/tracking/browse'
import { Button } from '@/components/Button/Button'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import type { AvailableFilter, SelectedFilter } from '@/components/Filter/Filters'
import { CrossIcon } from '@/components/icons/CrossIcon'
import { useOptionsPickerState } from '@/components/OptionsPicker/OptionsPickerContext'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { OverlaySheet } from '@/components/OverlaySheet/OverlaySheet'
import { SortAndFilter } from '@/components/SortAndFilter/SortAndFilter'
import { useIsLow } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { countText } from '../listingParams'
import { ProductListingFilters } from './ProductListingFilters'

/**
 * Only the callbacks are required, because there is nothing else to pass before the first result.
 * Missing values then read as an empty title, a count of 0 and empty lists.
 */
type ProductListingControlsProps = {
  title?: string
  loading?: boolean
  totalProducts?: number
  availableSortOptions?: { value?: string | null; label?: string | null }[]
  currentSortOption?: string
  onUpdateSortOption: (value: string, label: string) => void
  availableFilters?: AvailableFilter[]
  selectedFilters?: SelectedFilter[]
  /** Called with all filter groups that are selected after the change. */
  onUpdateFilters: (groups: SelectedFilter[]) => void
  /** The list of products. */
  children?: ReactNode
}

/**
 * Returns props under the names that the sheet takes, so that they can be spread into it. The
 * title "Tea" is read out as "Tea products listing".
 */
const titleTexts = (title: string) => ({
  titleAccessibilityLabel: translateTemplate`${title} products listing`,
  titleAccessibilityHint: translateTemplate`List of products for ${title}`,
})
/**
 * Left out while loading, when the count would still be that of the previous result.
 */
const countTexts = (title: string, count: number) => ({
  subtitleAccessibilityLabel: translateTemplate`${count} items of ${title}`,
  subtitleAccessibilityHint: translateTemplate`Total of items for ${title}`,
})

/**
 * Only 1 is singular, so 0 gives "See 0 results". Each form is a whole sentence of its own,
 * because other languages may change more than the noun.
 */
const resultTexts = (count: number) =>
  count === 1
    ? {
        text: translateTemplate`See ${count} result`,
        label: translateTemplate`List ${count} filtered result`,
        hint: translateTemplate`Tap to list ${count} filtered result`,
      }
    : {
        text: translateTemplate`See ${count} results`,
        label: translateTemplate`List all ${count} filtered results`,
        hint: translateTemplate`Tap to list all ${count} filtered results`,
      }

/** The title of a listing with its sort and filters. Filters take effect at once; the sheet's button only closes it. */
export function ProductListingControls(props: ProductListingControlsProps) {
  const { title = '', loading = false, totalProducts = 0 } = props
  const { availableFilters = [], selectedFilters = [], onUpdateFilters } = props
  // The picker's state comes from a context outside this component, so whether it is showing is
  // read from there and not remembered here.
  const { pickerIsShowing, showPicker, closePicker } = useOptionsPickerState()
  const [isOpen, setOpen] = useState(false)
  // While loading, this still holds the number of the last result; the button shows its loader
  // meanwhile.
  const results = resultTexts(totalProducts)
  const isLow = useIsLow()

  // Pressing it again while the picker is showing closes the picker. The sheet is closed in both
  // cases. Options without a value or label get empty strings, because the backend's fields may be
  // null.
  const sort = () => {
    trackTapSort()
    setOpen(false)
    if (pickerIsShowing) return closePicker()
    showPicker({
      title: translateTemplate`Sort by`,
      submitText: translateTemplate`Sort`,
      initialValue: props.currentSortOption ?? '',
      options: (props.availableSortOptions ?? []).map(({ value, label }) => ({
        value: value ?? '',
        label: label ?? '',
      })),
      onSubmit: props.onUpdateSortOption,
    })
  }
  // `isOpen` keeps its value from this render throughout the handler, so tracking gets the state
  // that the press leads to: true when a closed sheet opens.
  const filter = () => {
    trackTapFilter(!isOpen)
    closePicker()
    setOpen(!isOpen)
  }

  // Has two possible places. On low windows it is the footer of the filters, so it is mounted only
  // with the open sheet; otherwise it stands below the loader and takes no part in what that
  // covers.
  const resultsButton = (
    <View style={formColumn}>
      <Button
        type="primary"
        touchableTestId="listing-controls-apply-filters-touchable"
        textTestId="listing-controls-filters-submit-text"
        text={results.text}
        accessibilityLabel={results.label}
        accessibilityHint={results.hint}
        showLoader={loading}
        onPress={() => {
          trackTapUpdateFilters()
          setOpen(false)
        }}
        style={{
          flexGrow: 0,
          marginTop: Spacing.S,
          marginBottom: Spacing.M,
          marginHorizontal: SPACING_OUTSIDE,
        }}
      />
    </View>
  )

  // The subtitle has three cases: "loading..." during a request, then the count, or nothing at all
  // for 0. The filters are mounted only while the sheet is open, but the loader around them stays,
  // so a change of filters does not remount them.
  return (
    <OverlaySheet
      overlaySheetTestId="listing-filters-overlay-sheet"
      open={isOpen}
      title={title}
      {...titleTexts(title)}
      subtitle={
        loading ? translateTemplate`loading...` : totalProducts > 0 ? countText(totalProducts) : undefined
      }
      {...(!loading && countTexts(title, totalProducts))}
      controls={
        <SortAndFilter
          testID="listing-controls"
          sort={
            totalProducts > 0
              ? {
                  accessibilityLabel: translateTemplate`Change the sorting`,
                  accessibilityHint: translateTemplate`Opens the options to sort the current list of products`,
                  onPress: sort,
                }
              : undefined
          }
          filter={
            // Filters that match no products must stay visible, so that they can be removed.
            totalProducts > 0 || selectedFilters.length > 0
              ? {
                  accessibilityLabel: translateTemplate`Change the filtering`,
                  accessibilityHint: translateTemplate`Opens the options to filter the current list of products`,
                  onPress: filter,
                }
              : undefined
          }
        />
      }
      overlayTitle={translateTemplate`Available filters`}
      overlayHeaderRight={
        selectedFilters.length > 0 && (
          <FauxLink
            fauxLinkTestId="listing-clear-filters-button"
            text={translateTemplate`Clear filters`}
            textStyle={{ color: Colours.DANGER }}
            icon={
              <CrossIcon svgTestID="listing-clear-filters-button-icon" color={Colours.DANGER} size={20} />
            }
            onPress={() => {
              // The callback takes the whole selection and not a change, so an empty array removes
              // all groups. This needs no check for loading, unlike adding a value, because it
              // does not build on the selection of the last result.
              trackTapClearFilter()
              onUpdateFilters([])
            }}
          />
        )
      }
      content={
        <>
          <OverlayLoader
            loading={loading}
            keepsFocus
            overlayLoaderTestId="product-listing-controls-overlay-loader"
          >
            {isOpen && (
              <ProductListingFilters
                availableFilters={availableFilters}
                selectedFilters={selectedFilters}
                onUpdateFilters={onUpdateFilters}
                isLoading={loading}
                footer={isLow && resultsButton}
              />
            )}
          </OverlayLoader>
          {!isLow && resultsButton}
        </>
      }
    >
      {props.children}
    </OverlaySheet>
  )
}
