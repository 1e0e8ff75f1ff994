/*
 * Checks the recent searches from the hook down to the stored JSON, with the real provider around
 * the hook.
 */
import { act, renderHook } from '@testing-library/react-native'
import * as asyncStore from '@/platform/asyncStore'
import { PreviousSearchProvider } from './PreviousSearchProvider'
import { RECENT_SEARCH_ID_KEY, usePreviousSearch } from './searchState'

/**
 * The list is stored before the provider mounts, but its reading is not awaited, so a test can act
 * before the terms arrive.
 */
const open = async (stored: string[]) => {
  await asyncStore.save(RECENT_SEARCH_ID_KEY, JSON.stringify(stored))
  return renderHook(usePreviousSearch, { wrapper: PreviousSearchProvider }).result
}
/**
 * A missing entry becomes null, where parsing undefined would throw.
 */
const stored = async () => JSON.parse((await asyncStore.get(RECENT_SEARCH_ID_KEY)) ?? 'null') as unknown
const terms = (count: number) => Array.from({ length: count }, (_, i) => `term ${i + 1}`)

it('keeps the stored terms when searches come before they are read, newest first', async () => {
  const searches = await open(['oats', 'tea'])
  const { saveSearchTerm, removeSearchTerm } = searches.current
  // From oats, tea the list becomes zinc, oats, tea and then tea, zinc, oats. "Oats" differs in
  // case, so nothing is removed and the result is false.
  const results = await act(() =>
    Promise.all([saveSearchTerm('zinc'), saveSearchTerm('tea'), removeSearchTerm('Oats')]),
  )
  expect(results).toEqual([true, true, false])
  expect(searches.current.previousSearches).toEqual(['tea', 'zinc', 'oats'])
  expect(await stored()).toEqual(['tea', 'zinc', 'oats'])
})

it('holds no more than twenty terms', async () => {
  const searches = await open(terms(20))
  await act(() => searches.current.saveSearchTerm('new'))
  expect(searches.current.previousSearches).toEqual(['new', ...terms(19)])
})
