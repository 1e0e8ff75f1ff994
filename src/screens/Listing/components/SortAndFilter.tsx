/*
 * Draws a row with up to two text buttons, one for sorting and one for filtering. It keeps no
 * state: the parent decides through the callbacks which buttons exist, and a press goes straight
 * to them.
 */
import { StyleSheet, View } from 'react-native'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { DoubleChevronDownIcon } from '@/components/icons/DoubleChevronDownIcon'
import { FilterIcon } from '@/components/icons/FilterIcon'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

/** Each is there only with something to do. */
type SortAndFilterProps = { onSort?: () => void; onFilter?: () => void }

/**
 * The gap applies between children only, so a button that stands alone is not shifted by it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: Spacing.M, paddingRight: SPACING_OUTSIDE },
})

/**
 * A missing callback removes its button instead of disabling it, so screen readers do not come
 * across a control without a use. With neither callback an empty row remains.
 */
export function SortAndFilter({ onSort, onFilter }: SortAndFilterProps) {
  // Looked up once for both icons and before the conditions below, because a hook must run in the
  // same order on each render, whichever buttons are shown.
  const colour = useColour(Colours.INTERACTIVE)
  return (
    <View style={styles.row}>
      {onSort && (
        <FauxLink
          fauxLinkTestId="listing-controls-sort-button"
          text={translateTemplate`Sort`}
          fontStyle={FontStyle.EXTRA_LARGE}
          icon={
            <DoubleChevronDownIcon
              svgTestID="listing-controls-sort-button-icon"
              color={colour}
              size={22}
              strokeWidth={2.5}
            />
          }
          accessibilityRole="spinbutton"
          accessibilityLabel={translateTemplate`Change the sorting`}
          accessibilityHint={translateTemplate`Opens the options to sort the current list of products`}
          onPress={onSort}
        />
      )}
      {onFilter && (
        <FauxLink
          fauxLinkTestId="listing-controls-filter-button"
          text={translateTemplate`Filter`}
          fontStyle={FontStyle.EXTRA_LARGE}
          icon={
            <FilterIcon
              svgTestID="listing-controls-filter-button-icon"
              color={colour}
              size={17}
              strokeWidth={2.8}
            />
          }
          accessibilityRole="spinbutton"
          accessibilityLabel={translateTemplate`Change the filtering`}
          accessibilityHint={translateTemplate`Opens the options to filter the current list of products`}
          onPress={onFilter}
        />
      )}
    </View>
  )
}
