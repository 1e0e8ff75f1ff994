import { action, group, select, text } from '@catalogue'
import { SuggestionType } from '@/backend/generated'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { SearchSuggestionsItem } from '../SearchSuggestionsItem'

const types = {
  product: SuggestionType.Product,
  brand: SuggestionType.Brand,
  category: SuggestionType.Category,
} as const

const WrappedSearchSuggestionsItem = ({
  name = 'Some name',
  type,
}: {
  name?: string
  type: SuggestionType
}) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <SearchSuggestionsItem
      searchSuggestionsItemTestId="storybook-test-id"
      name={name}
      type={type}
      onPress={action('onPress')}
    />
  </Screen>
)

group('Components|SearchSuggestions/SearchSuggestionsItem')
  .add('default', () => <WrappedSearchSuggestionsItem type={SuggestionType.Product} />)
  .add('typeBrand', () => <WrappedSearchSuggestionsItem type={SuggestionType.Brand} />)
  .add('typeCategory', () => <WrappedSearchSuggestionsItem type={SuggestionType.Category} />)
  .add('playground', () => (
    <WrappedSearchSuggestionsItem
      type={select<SuggestionType>('type', SuggestionType.Product, types)}
      name={text('name', 'Some name')}
    />
  ))
