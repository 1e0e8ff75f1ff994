/*
 * Drives the search header through a full search and checks its three side effects. Links,
 * analytics events and saved terms all land in one array, so a single comparison proves both their
 * content and their order.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { eventBus } from '@/events/eventBus'
import { setLinkRules } from '@/navigation/service/openLink'
import { PreviousSearchContext } from '@/search/searchState'
import { renderApp } from '@/testing/renderApp'
import { HeaderSearch } from './HeaderSearch'

it('opens the results of a search, tracks and remembers it, and ignores an empty one', async () => {
  const said: unknown[] = []
  const say = (what: unknown) => said.push(what)
  setLinkRules(say)
  eventBus.subscribe('sendAnalyticsEvent', say)
  const previous = {
    previousSearches: [],
    // push returns the new length, which is at least 1, so saving reports true.
    saveSearchTerm: async (term: string) => Boolean(say(term)),
    removeSearchTerm: async () => true,
  }
  renderApp(
    <PreviousSearchContext value={previous}>
      <HeaderSearch properties={{}} />
    </PreviousSearchContext>,
  )
  expect(await screen.findByTestId('scanner-pressable')).toBeOnTheScreen()
  const field = screen.getByPlaceholderText('Search Fernhall...')
  // Submitting the untouched field must add nothing, or the exact comparison at the end fails.
  fireEvent(field, 'submitEditing')
  fireEvent.changeText(field, '100% tea & #1: oats')
  fireEvent(field, 'submitEditing')
  expect(said).toEqual([
    'fernhall://shop?query=100%25%20tea%20%26%20%231%3A%20oats',
    { eventName: 'searchSubmit', eventParams: { searchTerm: '100% tea & #1: oats' } },
    '100% tea & #1: oats',
  ])
})
