/*
 * Stories that render the filter inside a screen and send each reported result to the catalogue's
 * action log. No compareFn or renderList is passed, so typing leaves the data whole and no list
 * appears below the field.
 */
import { action, group, object, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { SearchFilter } from './SearchFilter'

const animals = ['Aardvark', 'Antelope', 'Bear', 'Fox', 'Platapus', 'Koala']

const WrappedSearchFilter = ({ data = animals, placeholder = 'Start typing to filter the list' }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <SearchFilter data={data} placeholder={placeholder} onChange={action('onChange')} />
  </Screen>
)

group('Components|SearchFilter')
  .add('default', () => <WrappedSearchFilter />)
  .add('playground', () => (
    <WrappedSearchFilter
      data={object('data', animals)}
      placeholder={text('placeholder', 'Start typing to filter the list')}
    />
  ))
