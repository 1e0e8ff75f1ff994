import { action, boolean, group, object } from '@catalogue'
import type { ComponentProps } from 'react'
import { Screen } from '../../Screen/Screen'
import { SearchSuggestions } from '../SearchSuggestions'
import { brandSuggestions, categorySuggestions, productSuggestions } from './suggestions'

const WrappedSearchSuggestions = (props: Partial<ComponentProps<typeof SearchSuggestions>>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <SearchSuggestions
      currentSearchTerm="Some term"
      loading={false}
      brandSuggestions={brandSuggestions}
      productSuggestions={productSuggestions}
      categorySuggestions={categorySuggestions}
      onPressBrand={action('onPressBrand')}
      onPressCategory={action('onPressCategory')}
      onPressProduct={action('onPressProduct')}
      onPressContent={action('onPressContent')}
      onSearchAllResults={action('onSearchAlResults')}
      {...props}
    />
  </Screen>
)

group('Components|SearchSuggestions/SearchSuggestions')
  .add('default', () => <WrappedSearchSuggestions />)
  .add('loading', () => <WrappedSearchSuggestions loading />)
  .add('playground', () => (
    <WrappedSearchSuggestions
      currentSearchTerm={object('currentSearch', 'Some term')}
      brandSuggestions={object('brandSuggestions', brandSuggestions)}
      productSuggestions={object('productSuggestions', productSuggestions)}
      categorySuggestions={object('categorySuggestions', categorySuggestions)}
      loading={boolean('loading', false)}
    />
  ))
