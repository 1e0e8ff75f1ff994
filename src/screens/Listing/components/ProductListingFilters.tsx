import type { ReactNode } from 'react'
import { trackAddFilter, trackRemoveFilter } from '@/analytics/tracking/browse'
import { Filters, type AvailableFilter, type SelectedFilter } from '@/components/Filter/Filters'
import { withoutValue, withValue } from '../filterChoice'

type ProductListingFiltersProps = {
  availableFilters: AvailableFilter[]
  /** The selected filters, as the last result reports them. */
  selectedFilters: SelectedFilter[]
  /** Called with all filter groups that are selected after the change. */
  onUpdateFilters: (groups: SelectedFilter[]) => void
  /** Screen readers and keyboards still reach the filters, but presses are ignored. */
  isLoading: boolean
  footer?: ReactNode
}

export const ProductListingFilters = ({
  availableFilters,
  selectedFilters,
  onUpdateFilters,
  isLoading,
  footer,
}: ProductListingFiltersProps) => (
  <Filters
    availableFilters={availableFilters}
    selectedFilters={selectedFilters}
    footer={footer}
    onSelectFilter={(name, id, value) => {
      if (isLoading) return
      trackAddFilter(value)
      onUpdateFilters(withValue(selectedFilters, name, id, value))
    }}
    onDeselectFilter={(name, _, value) => {
      if (isLoading) return
      trackRemoveFilter(value)
      onUpdateFilters(withoutValue(selectedFilters, name, value))
    }}
  />
)
