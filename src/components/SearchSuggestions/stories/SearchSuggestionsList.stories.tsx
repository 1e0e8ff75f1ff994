import { action, boolean, group, object } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { SearchSuggestionsList } from '../SearchSuggestionsList'
import { productSuggestions } from './suggestions'

const WrappedSearchSuggestionsList = ({ loading = false, suggestedTerms = productSuggestions }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <SearchSuggestionsList
      searchSuggestionsListId="storybook-test-id"
      loading={loading}
      suggestedTerms={suggestedTerms}
      onPressProduct={action('onPressProduct')}
      onPressCategory={action('onPressCategory')}
      onPressBrand={action('onPressBrand')}
    />
  </Screen>
)

group('Components|SearchSuggestions/SearchSuggestionsList')
  .add('default', () => <WrappedSearchSuggestionsList />)
  .add('loading', () => <WrappedSearchSuggestionsList loading />)
  .add('playground', () => (
    <WrappedSearchSuggestionsList
      loading={boolean('loading', false)}
      suggestedTerms={object('suggestedTerms', productSuggestions)}
    />
  ))
