/*
 * Catalogue entries for the whole filter list, fed with the same sample data as fixed props or as
 * editable objects. Presses go to `action` and leave the selection as it was.
 */
import { action, group, object } from '@catalogue'
import type { ComponentProps } from 'react'
import { Screen } from '../../Screen/Screen'
import { Filters } from '../Filters'

const availableFilters = [
  { name: 'Free From', id: 'free_from', values: [{ id: 'vegan', name: 'Vegan', count: 13 }] },
  {
    name: 'Brand',
    id: 'brand',
    values: [
      { id: 'fernhall', name: 'Fernhall', count: 33 },
      { id: 'larkmere', name: 'Larkmere', count: 20 },
    ],
  },
]
/**
 * The name must equal the one in `availableFilters`. Here it opens the Brand section with Fernhall
 * ticked, while Free From has no entry and gets no tick.
 */
const selectedFilters = [{ name: 'Brand', id: 'brand', values: ['fernhall'] }]

const WrappedFilters = (
  props: Pick<ComponentProps<typeof Filters>, 'availableFilters' | 'selectedFilters'>,
) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <Filters
      {...props}
      onSelectFilter={action('onSelectFilter')}
      onDeselectFilter={action('onDeselectFilter')}
    />
  </Screen>
)

group('Components|Filter/Filters')
  .add('default', () => (
    <WrappedFilters availableFilters={availableFilters} selectedFilters={selectedFilters} />
  ))
  .add('playground', () => (
    <WrappedFilters
      availableFilters={object('availableFilters', availableFilters)}
      selectedFilters={object('selectedFilters', selectedFilters)}
    />
  ))
