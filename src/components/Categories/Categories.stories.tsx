/*
 * Shows the category list at rest, refreshing, loading and with knobs, and logs its callbacks as
 * actions.
 */
import { action, boolean, group, object, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { Screen } from '../Screen/Screen'
import { Categories } from './Categories'

/**
 * Without a nodeType these rows get no icon.
 */
const categories = [
  { id: 'abc123', title: 'some category' },
  { id: 'def456', title: 'some other category' },
]

/**
 * The story's props are spread last, so they win over the defaults here. Passing onRefresh is what
 * gives the list its refresh control, which the isRefreshing story depends on.
 */
const WrappedCategories = (props: ComponentProps<typeof Categories>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <Categories
      categories={categories}
      title="Category Title"
      isRefreshing={false}
      loading={false}
      onSelectCategory={action('onSelectCategory')}
      onRefresh={action('onRefresh')}
      {...props}
    />
  </Screen>
)

group('Components|Categories')
  .add('default', () => <WrappedCategories />)
  .add('isRefreshing', () => <WrappedCategories isRefreshing />)
  .add('loading', () => <WrappedCategories loading />)
  .add('playground', () => (
    <WrappedCategories
      categories={object('categories', categories)}
      isRefreshing={boolean('isRefreshing', false)}
      loading={boolean('loading', false)}
      title={text('title', 'Category Title')}
    />
  ))
