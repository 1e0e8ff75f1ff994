/*
 * Shows the category strip in the catalogue: at rest, loading, and with its main options editable.
 * The stories share one wrapper that supplies defaults.
 */
import { action, boolean, group, object } from '@catalogue'
import { Screen } from '../Screen/Screen'
import {
  HorizontalScrollCategories,
  type HorizontalScrollCategoriesProps,
} from './HorizontalScrollCategories'

/**
 * The list is a constant because the strip takes over the selection of each new array, so one
 * built on render would undo presses.
 */
const categories = [
  { id: '1', label: 'Seasonal', value: 'seasonal' },
  { id: '2', label: 'Natural Beauty', value: 'natural-beauty' },
]

/**
 * The props are spread after the defaults, so a story overrides just what it names.
 */
const WrappedHorizontalScrollCategories = (props: HorizontalScrollCategoriesProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <HorizontalScrollCategories
      categories={categories}
      loading={false}
      appendLabelToValue={false}
      selectMultiple={false}
      onPress={action('onPress')}
      horizontalScrollCategoriesTestId="storybook-test-id"
      {...props}
    />
  </Screen>
)

group('Components|HorizontalScrollCategories')
  .add('default', () => <WrappedHorizontalScrollCategories />)
  .add('loading', () => <WrappedHorizontalScrollCategories loading />)
  .add('playground', () => (
    <WrappedHorizontalScrollCategories
      categories={object('categories', categories)}
      loading={boolean('loading', false)}
      appendLabelToValue={boolean('appendLabelToValue', false)}
      selectMultiple={boolean('selectMultiple', false)}
    />
  ))
