/*
 * Runs the product listing against a fake backend and checks which searches it sends as the
 * shopper sorts, filters, opens another search or comes back. The fake names its product after the
 * query, so the text on the screen tells whose results are shown. Most tests then compare the
 * whole list of requests, written as short texts, which also reveals any request that should not
 * have been sent.
 */
import { act, configure, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { OptionsPickerProvider } from '@/components/OptionsPicker/OptionsPickerProvider'
import { comeBackAfter } from '@/testing/comeBack'
import type { Sent } from '@/testing/fakeBackend'
import { aListedProduct, aSearchResult } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { DeviceViewport, ViewportContext } from '@/theme/viewport'
import { Listing } from './Listing'
import type { ListingParams } from './listingParams'

// The sheet slides in with an animation, which does not run here.
configure({ defaultIncludeHiddenElements: true })

type Input = { query?: string; sortBy?: string; filters?: { id: string; values: string[] }[] }

const inputOf = ({ body }: Sent) => (body as { variables: { input: Input } }).variables.input
/**
 * Writes a request as, for example, `rose new free_from:vegan`. Parts that were not sent are left
 * out, so a search without a sort order is just `rose`.
 */
const written = ({ query, sortBy, filters = [] }: Input) =>
  [query, sortBy, ...filters.map(({ id, values }) => `${id}:${values.join()}`)].filter(Boolean).join(' ')

/** A fake search in which no product is vegan and one sort order never gets a response. */
function Search(request: Sent) {
  // The default applies only to the answer. The recorded request stays as sent, so `rose` and
  // `rose best` can be told apart.
  const { query, sortBy = 'best', filters = [] } = inputOf(request)
  // This promise never settles, which keeps the listing loading without an error.
  if (sortBy === 'never') return new Promise<never>(() => undefined)
  const isVegan = filters.some(({ values }) => values.includes('vegan'))
  // The result repeats the filters and the sort order of the request, and its id is made from the
  // same input, so different searches get different ids.
  const result = aSearchResult(isVegan ? [] : [aListedProduct({ name: `${query} balm` })], {
    id: JSON.stringify(inputOf(request)),
    selectedFilters: filters.map((filter) => ({
      __typename: 'SelectedFilter',
      ...filter,
      name: 'Free from',
    })),
    availableFilters: [
      {
        __typename: 'AvailableFilter',
        id: 'free_from',
        name: 'Free from',
        values: [{ __typename: 'FilterValue', id: 'vegan', name: 'Vegan', count: 0 }],
      },
    ],
    availableSortOptions: ['best', 'new', 'price'].map((value) => ({
      __typename: 'SortOption',
      value,
      label: value,
    })),
    currentSortOption: sortBy,
  })
  return { body: { data: { searchResults: result } } }
}

/**
 * Does not wait for the response, so a test can act while the new order is still loading.
 */
async function sortBy(value: string) {
  await userEvent.press(screen.getByLabelText('Change the sorting'))
  fireEvent(screen.getByTestId('sort-drawer-form-picker'), 'valueChange', value)
  await userEvent.press(screen.getByTestId('sort-drawer-form-touchable'))
}

const listing = (params: ListingParams) => (
  <OptionsPickerProvider>
    <Listing route={{ name: 'Browse:Listing', params }} />
  </OptionsPickerProvider>
)

function open(params: ListingParams) {
  const { backend, rerender } = renderApp(listing(params), {
    answers: { Search, GetContent: { body: { data: { cms: null } } } },
  })
  // `asked` reads the requests anew on each call. `become` renders the same tree with other
  // parameters, as when an open listing is sent to another search.
  return {
    asked: () => backend.sentTo('Search').map((sent) => written(inputOf(sent))),
    become: (next: ListingParams) => rerender(listing(next)),
  }
}

const found = (name: string) => screen.findByText(name)

it('resets the sorting when a filter is chosen, and can clear a filter without results', async () => {
  const { asked } = open({ query: 'rose', sort: 'new' })
  await found('rose balm')
  await sortBy('price')
  // Both orders show the same product, so only the number of requests proves that the new one was
  // asked for.
  await waitFor(() => expect(asked()).toHaveLength(2))
  await found('1 item')

  await userEvent.press(screen.getByLabelText('Change the filtering'))
  await userEvent.press(screen.getByRole('spinbutton', { name: 'Filter by: Free from' }))
  await userEvent.press(screen.getByText('Vegan'))
  await found('No results for "rose"')
  await userEvent.press(screen.getByTestId('listing-controls-apply-filters-touchable'))
  await userEvent.press(screen.getByLabelText('Change the filtering'))
  await userEvent.press(screen.getByText('Clear filters'))
  await found('rose balm')
  // Choosing the filter goes back to `new`, the order the listing was opened with, not to the
  // default. Clearing the filter keeps that order.
  expect(asked()).toEqual(['rose new', 'rose price', 'rose new free_from:vegan', 'rose new'])
})

it('says how many products a filter leaves, and takes no second one while they load', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  const { asked } = open({ query: 'rose' })
  await found('rose balm')
  await userEvent.press(screen.getByLabelText('Change the filtering'))
  await userEvent.press(screen.getByRole('spinbutton', { name: 'Filter by: Free from' }))
  // Nothing is awaited between the two presses, so the second comes before the first can get its
  // response.
  fireEvent.press(screen.getByText('Vegan'))
  fireEvent.press(screen.getByText('Vegan'))
  await found('No results for "rose"')
  expect(asked()).toEqual(['rose', 'rose free_from:vegan'])
  expect(say.mock.calls.map(([text]) => text)).toEqual(['0 items'])
})

it('can return to the previous sorting while a new one loads, and ignores an unchanged one', async () => {
  const { asked } = open({ query: 'rose' })
  expect(screen.getByText('loading...')).toHaveAccessibleName('loading...')
  await found('rose balm')
  // The first response named `best` as the current order, so choosing it again must send nothing.
  await sortBy('best')
  await sortBy('never')
  await waitFor(() => expect(asked()).toEqual(['rose', 'rose never']))
  await sortBy('best')
  await found('rose balm')
  expect(await screen.findByText('1 item')).toBeOnTheScreen()
  // The last request names its order, unlike the first, because the shopper has now chosen it.
  expect(asked()).toEqual(['rose', 'rose never', 'rose best'])
})

it('starts over without the old filters when it is opened for another search', async () => {
  const { asked, become } = open({
    query: 'rose',
    filters: [{ name: 'x', id: 'free_from', values: ['milk'] }],
  })
  await found('rose balm')
  become({ query: 'mint' })
  // Checked without waiting: the old products must go at once, not when the new ones arrive.
  expect(screen.queryByText('rose balm')).toBeNull()
  await found('mint balm')
  // These parameters are equal to the last ones but are a new object, which must not start another
  // search.
  become({ query: 'mint' })
  // Gives pending work a chance to run, so that an unwanted request would be recorded before the
  // check.
  await act(async () => undefined)
  expect(asked()).toEqual(['rose free_from:milk', 'mint'])
})

it('repeats a page that has failed when the shopper returns', async () => {
  const products = Array.from({ length: 60 }, (_, i) => aListedProduct({ id: `${i}`, name: `Balm ${i}` }))
  // The first number is the page that fails at present. Removing it lets that page succeed and
  // makes the next one fail: first page 1, then page 2, then none.
  const failing = [1, 2]
  const { backend } = renderApp(listing({ query: 'balm' }), {
    answers: {
      Search({ body }) {
        const { pageNumber } = (body as { variables: { pageNumber: number } }).variables
        if (failing[0] === pageNumber) return { status: 400 }
        // Pages count from 1 and hold 30 products, so page 2 takes those from index 30 up to 59.
        const page = products.slice(30 * (pageNumber - 1), 30 * pageNumber)
        return { body: { data: { searchResults: aSearchResult(page, { totalProducts: 60 }) } } }
      },
    },
  })
  await screen.findByText('Try again')
  failing.shift()
  await comeBackAfter(0.1)
  expect(screen.getByText('Balm 0')).toBeOnTheScreen()

  fireEvent(screen.getByTestId('listing-list'), 'endReached')
  await screen.findByText('Something went wrong')
  failing.shift()
  await comeBackAfter(0.1)
  expect(screen.queryByText('Something went wrong')).not.toBeOnTheScreen()
  // Each of the two pages is asked for twice, once failing and once succeeding. A fifth request
  // would mean that coming back had also repeated a page that was already there.
  expect(backend.sentTo('Search')).toHaveLength(4)
})

it('keeps its place when the phone is turned', async () => {
  const held = (deviceViewport: DeviceViewport) => (
    <ViewportContext value={{ deviceViewport }}>{listing({ query: 'rose' })}</ViewportContext>
  )
  const { rerender } = renderApp(held(DeviceViewport.SMALL), {
    answers: { Search, GetContent: { body: { data: { cms: null } } } },
  })
  await found('rose balm')
  const list = screen.getByTestId('listing-list')
  rerender(held(DeviceViewport.MEDIUM))
  // The very same element must remain. A list that was mounted again would start at the top.
  expect(screen.getByTestId('listing-list')).toBe(list)
})
