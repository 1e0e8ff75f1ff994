/*
 * Shows the search input on a padded screen, with its three callbacks sent to the action log.
 * Because onPressSearch is passed, a tap on the field reports that callback instead of starting to
 * type, unless the story sets disabled.
 */
import { action, boolean, group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { SearchInput, type SearchInputProps } from './SearchInput'

/**
 * The spread comes last, so the placeholder from the playground replaces the fixed one.
 */
const WrappedSearchInput = (props: Pick<SearchInputProps, 'placeholder' | 'autoFocus' | 'disabled'>) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <SearchInput
      placeholder="Hold my place"
      onChange={action('onChange')}
      onSubmitSearch={action('onSubmitSearch')}
      onPressSearch={action('onPressSearch')}
      {...props}
    />
  </Screen>
)

group('Components|SearchInput')
  .add('default', () => <WrappedSearchInput />)
  .add('disabled', () => <WrappedSearchInput disabled />)
  .add('playground', () => (
    <WrappedSearchInput
      placeholder={text('placeholder', 'Hold my place')}
      autoFocus={boolean('autoFocus', false)}
      disabled={boolean('disabled', false)}
    />
  ))
