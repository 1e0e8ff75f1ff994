import { action, boolean, group, object } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { SearchSuggestionsListContainer } from '../SearchSuggestionsListContainer'
import { productSuggestions } from './suggestions'

const WrappedSearchSuggestionsListContainer = ({ loading = false, suggestedTerms = productSuggestions }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <SearchSuggestionsListContainer
      searchSuggestionsListContainerTestId="storybook-test-id"
      loading={loading}
      suggestedTerms={suggestedTerms}
      onPressProduct={action('onPressProduct')}
      onPressCategory={action('onPressCategory')}
      onPressBrand={action('onPressBrand')}
    />
  </Screen>
)

group('Components|SearchSuggestions/SearchSuggestionsListContainer')
  .add('default', () => <WrappedSearchSuggestionsListContainer />)
  .add('loading', () => <WrappedSearchSuggestionsListContainer loading />)
  .add('playground', () => (
    <WrappedSearchSuggestionsListContainer
      loading={boolean('loading', false)}
      suggestedTerms={object('suggestedTerms', productSuggestions)}
    />
  ))
