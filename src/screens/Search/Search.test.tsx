/*
 * Runs the search screen inside a real navigation stack, with the shared term, the recent searches
 * and a fake backend for the suggestions. Each test calls open, which starts on an empty listing,
 * presses the field in its header and waits for the recent searches. From there a test types into
 * the header's field and checks the visible texts, the routes on the stack, the terms the backend
 * was asked for or the stored searches. The store is refilled before each test, so one test's
 * searches don't reach the next.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { DecisionKeys } from '@/analytics/experiments'
import { getRootState, goBack, navigationRef } from '@/navigation/service/navigationService'
import { setLinkRules } from '@/navigation/service/openLink'
import * as asyncStore from '@/platform/asyncStore'
import { PreviousSearchProvider } from '@/search/PreviousSearchProvider'
import { SearchProvider } from '@/search/SearchProvider'
import { BrowseHeader } from '@/smart-components/BrowseHeader/BrowseHeader'
import type { Sent } from '@/testing/fakeBackend'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { Search } from './Search'

const Stack = createNativeStackNavigator()
const Empty = () => null

/**
 * The extra fields are spread last and so override the defaults, as with a null slug or an id that
 * differs from the name.
 */
const suggestion = (type: string, name: string, more: object = {}) => ({
  __typename: `${type}Suggestion`,
  id: name,
  type,
  name,
  slug: 'the-slug',
  ...more,
})

type Kinds = 'categories' | 'brands' | 'products' | 'content'
type Suggestions = Partial<Record<Kinds, object[] | null>>

/**
 * Groups missing from `found` become empty lists, and content becomes null. A `find` that resolves
 * to an empty object therefore gives a valid response without suggestions, not a failed one.
 */
const answer = (term: string, found: Suggestions) => ({
  body: {
    data: {
      searchSuggestions: {
        __typename: 'SearchSuggestions',
        id: term,
        ...{ categories: [], brands: [], products: [], content: null },
        ...found,
      },
    },
  },
})

/** By default, each term immediately finds a category of the same name. */
const byName = async (term: string): Promise<Suggestions> => ({
  categories: [suggestion('CATEGORY', `All ${term}`, { path: 'a/path' })],
})

/** Presses the field of the top page. Screen readers reach the field itself instead. */
const pressField = () =>
  screen
    .getAllByTestId('search-input-faux-touchable', { includeHiddenElements: true })
    .slice(-1)
    .forEach((button) => fireEvent.press(button))

/** Opens the search screen on top of a listing. `find` supplies the suggestions for a term. */
async function open(find = byName) {
  const termOf = ({ body }: Sent) => (body as { variables: { term: string } }).variables.term
  const { backend } = renderApp(
    <NavigationContainer ref={navigationRef}>
      <SearchProvider>
        <PreviousSearchProvider>
          <Stack.Navigator screenOptions={{ header: ({ route }) => <BrowseHeader route={route} /> }}>
            <Stack.Screen name="Browse:Listing" component={Empty} />
            <Stack.Screen name="Browse:Detail" component={Empty} />
            <Stack.Screen name="Browse:Search" component={Search} />
          </Stack.Navigator>
        </PreviousSearchProvider>
      </SearchProvider>
    </NavigationContainer>,
    {
      answers: {
        // An error thrown by `find` rejects this answer, which is how a test cuts the connection.
        SearchSuggestions: async (request) => answer(termOf(request), await find(termOf(request))),
      },
      flags: { [DecisionKeys.LEAFLINE_TAB_ENABLED]: `${DecisionKeys.LEAFLINE_TAB_ENABLED}__variation` },
    },
  )
  // The listing is the only page at this point. The term is still empty, so the search screen that
  // opens shows the recent searches.
  pressField()
  await screen.findByText('Recent')
  return {
    ...backend,
    // The terms asked for so far, in a list that grows with further requests. Tests compare it to
    // prove that nothing was sent.
    asked: () => backend.sentTo('SearchSuggestions').map(termOf),
  }
}

const field = () => screen.getByTestId('search-form-term-input')
const type = (term: string) => fireEvent.changeText(field(), term)
/**
 * Leaves out the listing at the bottom of the stack, so index 0 is the search screen and index 1
 * the page opened from it.
 */
const opened = () =>
  getRootState()
    ?.routes.slice(1)
    .map(({ name, params }) => [name, params])

beforeEach(async () => {
  await asyncStore.save('recent-searches', '["oats"]')
})

it('shows suggestions for the typed term, never late ones for another term', async () => {
  let answerLate: ((found: Suggestions) => void) | undefined
  // The answer for "te" stays pending until the test calls answerLate, while the other terms are
  // answered at once.
  const { asked } = await open((term) =>
    term === 'te' ? new Promise((resolve) => (answerLate = resolve)) : byName(term),
  )
  for (const term of ['te', 'tea', 'te', 'tea ']) type(term)
  expect(await screen.findByText('All tea ')).toBeOnTheScreen()
  await act(async () => answerLate?.(await byName('te')))
  expect(screen.queryByText('All te')).toBeNull()
  expect(screen.getByText('All tea ')).toBeOnTheScreen()

  // Typing the same term again changes no state, and an empty term skips the query, so the number
  // of requests must stay the same.
  const before = asked().length
  type('tea ')
  type('')
  expect(screen.getByText('oats')).toBeOnTheScreen()
  expect(asked()).toHaveLength(before)
})

it('shows "No results" for invalid suggestions, and no heading above an empty group', async () => {
  // A brand with an empty name is the invalid suggestion. For "te" it is all there is, so the
  // screen reports no results. For "tea" a valid category comes with it, and only the brand
  // heading must stay away.
  const brands = [suggestion('BRAND', '')]
  await open(async (term) => (term === 'tea' ? { ...(await byName(term)), brands } : { brands }))
  type('te')
  expect(await screen.findByText('No results')).toBeOnTheScreen()
  expect(screen.queryByText('Search suggestions')).toBeNull()

  type('tea')
  expect(await screen.findByText('All tea')).toBeOnTheScreen()
  expect(screen.queryByText('Matching brands')).toBeNull()
})

it('offers another try, not "No results", if the connection is lost', async () => {
  const log = jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  let isCut = true
  await open(async (term) => {
    if (isCut) throw new Error('Cut')
    return term === 'tea' ? {} : byName(term)
  })
  type('tea')
  // The button may take up to 10 s to appear, so the test has a limit of 15 s in place of Jest's
  // usual 5 s.
  const retry = await screen.findByText('Try again', undefined, { timeout: 10_000 })
  expect(screen.queryByText('No results')).toBeNull()
  expect(screen.getByText('See all results')).toBeOnTheScreen()
  expect(log).toHaveBeenCalledWith('[Search]: No suggestions came', expect.anything())

  // `find` reads this flag at each call, so the retry gets through. It then finds nothing for
  // "tea", which is the genuine "No results" case.
  isCut = false
  fireEvent.press(retry)
  expect(await screen.findByText('No results')).toBeOnTheScreen()
}, 15_000)

it('opens each suggestion on a new page, and adds none to the recent searches', async () => {
  const links: string[] = []
  setLinkRules((link) => links.push(link))
  await open(async () => ({
    categories: [suggestion('CATEGORY', 'Tea', { path: 'drinks/tea' })],
    brands: [suggestion('BRAND', 'Teapot Row', { slug: null })],
    products: [
      suggestion('PRODUCT', 'Mint tea', { id: '11', productId: '1', images: null }),
      suggestion('PRODUCT', 'Sage tea', { id: '22', productId: '2', images: [] }),
    ],
    content: [suggestion('CONTENT', 'All about tea', { slug: null })],
  }))
  type('tea')
  // Returns the name and params of the page that the press opened, then goes back so that the next
  // press starts from the search screen again.
  const press = async (name: string) => {
    fireEvent.press(await screen.findByText(name))
    const [, page] = opened() ?? []
    act(() => goBack())
    return page
  }
  expect(await press('Tea')).toEqual([
    'Browse:Listing',
    { title: 'Tea', categorySlug: 'the-slug', path: 'drinks/tea' },
  ])
  expect(await press('Teapot Row')).toEqual(['Browse:Listing', { brand: { slug: '', name: 'Teapot Row' } }])
  // The index counts from zero within the products, so the second product has 1. The suggestion's
  // productId ends up as the id of the nested product.
  expect(await press('Sage tea')).toEqual([
    'Browse:Detail',
    {
      productData: { id: '22', name: 'Sage tea', product: { id: '2' } },
      analytics: { listId: 'search', listName: 'Search', listIndex: 1 },
    },
  ])
  // An article opens as a link and not as a page of this stack, so the link rules capture it. Its
  // null slug leads to the fallback link.
  fireEvent.press(screen.getByText('All about tea'))
  expect(links).toEqual(['fernhall://the-leafline'])
  expect(await asyncStore.get('recent-searches')).toBe('["oats"]')
})

it('opens the results for a term as typed and remembers it, but ignores a blank one', async () => {
  await open()
  type('  ')
  // The blank term must open nothing, which leaves the search screen as the only page above the
  // listing.
  fireEvent(field(), 'submitEditing')
  expect(screen.getByText('Recent')).toBeOnTheScreen()
  expect(opened()).toHaveLength(1)

  type('Tea ')
  fireEvent(field(), 'submitEditing')
  expect(opened()?.[1]).toEqual(['Browse:Listing', { query: 'Tea ' }])
  // The new term goes in front of the old one, with its trailing blank kept. Saving is
  // asynchronous, hence the wait.
  await waitFor(async () => expect(await asyncStore.get('recent-searches')).toBe('["Tea ","oats"]'))
})

it('shares the term between all search screens until one is left with "Go back"', async () => {
  const { asked } = await open()
  type('tea')
  await screen.findByText('All tea')
  fireEvent(field(), 'submitEditing')
  // This is the listing's field, in which keyboard and screen reader users can type.
  fireEvent.changeText(field(), 'tea with milk')
  // The search screen is now covered by the listing, so it must not ask for the term typed there
  // until it is shown again.
  expect(asked()).toEqual(['tea'])

  act(() => goBack())
  expect(await screen.findByText('All tea with milk')).toBeOnTheScreen()
  expect(field()).toHaveProp('value', 'tea with milk')

  // Puts a second listing and a second search screen on the stack. The new screen starts with the
  // shared term, and its suggestions appear without another request.
  fireEvent(field(), 'submitEditing')
  pressField()
  expect(await screen.findByText('All tea with milk')).toBeOnTheScreen()
  expect(field()).toHaveProp('value', 'tea with milk')
  expect(asked()).toEqual(['tea', 'tea with milk'])

  // The button leaves the second search screen and clears the shared term. Going back once more
  // uncovers the first search screen, which takes over the empty term.
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }))
  act(() => goBack())
  expect(screen.getByText('oats')).toBeOnTheScreen()
  expect(field()).toHaveProp('value', '')
})
