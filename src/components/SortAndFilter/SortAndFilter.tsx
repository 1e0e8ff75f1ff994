import { StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { FauxLink } from '../FauxLink/FauxLink'
import { DoubleChevronDownIcon } from '../icons/DoubleChevronDownIcon'
import { FilterIcon } from '../icons/FilterIcon'

type Control = { accessibilityLabel: string; accessibilityHint: string; onPress: () => void }

type SortAndFilterProps = {
  testID: string
  /** Each link is shown only if it has an action. */
  sort?: Control
  filter?: Control
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: Spacing.M, paddingRight: SPACING_OUTSIDE },
})

/** The "sort" and "filter" links above a list. */
export function SortAndFilter({ testID: id, sort, filter }: SortAndFilterProps) {
  const colour = useColour(Colours.INTERACTIVE)
  return (
    <View style={styles.row}>
      {sort && (
        <FauxLink
          {...sort}
          fauxLinkTestId={`${id}-sort-button`}
          text={translateTemplate`Sort`}
          fontStyle={FontStyle.EXTRA_LARGE}
          icon={
            <DoubleChevronDownIcon
              svgTestID={`${id}-sort-button-icon`}
              color={colour}
              size={22}
              strokeWidth={2.5}
            />
          }
          accessibilityRole="spinbutton"
        />
      )}
      {filter && (
        <FauxLink
          {...filter}
          fauxLinkTestId={`${id}-filter-button`}
          text={translateTemplate`Filter`}
          fontStyle={FontStyle.EXTRA_LARGE}
          icon={
            <FilterIcon svgTestID={`${id}-filter-button-icon`} color={colour} size={17} strokeWidth={2.8} />
          }
          accessibilityRole="spinbutton"
        />
      )}
    </View>
  )
}
