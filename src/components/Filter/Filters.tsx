/*
 * Builds a scrolling list of accordion sections, one for each available filter, with a `Filter`
 * row for each value that has an id. The ticks come from `selectedFilters` alone: a press calls
 * the select or the deselect handler, and the parent must pass an updated selection for the row to
 * change.
 */
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { FontStyle } from '@/theme/typeScale'
import { present, type Maybe } from '@/utils/present'
import { Accordion } from '../Accordion/Accordion'
import { Text } from '../Text/Text'
import { Filter } from './Filter'

/** What a list can be filtered by. */
export type AvailableFilter = {
  id?: Maybe<string>
  name?: Maybe<string>
  /**
   * The list, its entries and their fields may each be null. A value without an id gets no row,
   * because the id is the row's key, the thing looked up among the ticked values and what a press
   * reports.
   */
  values?: Maybe<Maybe<{ id?: Maybe<string>; name?: Maybe<string>; count?: Maybe<number> }>[]>
}

/** The ids of the values that are ticked in one group. */
export type SelectedFilter = { id?: Maybe<string>; name?: Maybe<string>; values?: Maybe<Maybe<string>[]> }

/**
 * Takes the group's name, then its id, then the value's id, as in 'Brand', 'brand', 'fernhall'.
 * All three are strings, so the compiler does not notice a swap. A missing name or group id
 * arrives as an empty string.
 */
type OnFilter = (name: string, id: string, valueId: string) => void

type FiltersProps = {
  availableFilters?: AvailableFilter[]
  selectedFilters?: SelectedFilter[]
  onSelectFilter: OnFilter
  onDeselectFilter: OnFilter
  /** Shown below the filters, and scrolls with them. */
  footer?: ReactNode
}

const titleTexts = (name: string) => ({
  accessibilityLabel: translateTemplate`Filter by: ${name}`,
  accessibilityHint: translateTemplate`If you tap here you will filter the results by: ${name}`,
})

/** Shows a section for each filter. Sections with a ticked value start open. */
export const Filters = ({
  availableFilters = [],
  selectedFilters = [],
  onSelectFilter,
  onDeselectFilter,
  footer,
}: FiltersProps) => (
  <ScrollView testID="filters-list">
    {availableFilters.map(({ id, name, values }, i) => {
      // Groups are matched by name, not by id, so both lists must spell it alike. The name is also
      // the section's key and should be unique. A filter without a match gets an empty array,
      // which leaves its rows unticked and its title in the usual colour.
      const ticked = selectedFilters.find((group) => group.name === name)?.values ?? []
      const texts = titleTexts(name ?? '')
      return (
        <Accordion.Item
          key={name ?? i}
          accordionItemTestId="filters-list-item"
          accessibilityRole="spinbutton"
          accessibilityLabel={texts.accessibilityLabel}
          isExpanded={ticked.length > 0}
          title={
            <Text
              textTestId="filters-list-item-title-text"
              fontStyle={FontStyle.MEDIUM}
              style={ticked.length > 0 && { color: Colours.LIGHT_GREEN }}
              {...texts}
            >
              {name}
            </Text>
          }
        >
          {present(values).map(
            (value) =>
              value.id && (
                <Filter
                  key={value.id}
                  selected={ticked.includes(value.id)}
                  name={value.name}
                  count={value.count}
                  onChange={(isTicked) =>
                    (isTicked ? onSelectFilter : onDeselectFilter)(name ?? '', id ?? '', value.id ?? '')
                  }
                />
              ),
          )}
        </Accordion.Item>
      )
    })}
    {footer}
  </ScrollView>
)
