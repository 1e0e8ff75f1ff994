/*
 * Tests how the favourites page follows removals from a wish list that is saved before the page is
 * rendered. The fake backend returns one product per requested id and uses the id as its name, so
 * the tests can look for ids as text on the screen.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { navigate } from '@/navigation/service/navigationService'
import * as asyncStore from '@/platform/asyncStore'
import { AddToWishListButton } from '@/smart-components/AddToWishListButton/AddToWishListButton'
import type { Sent } from '@/testing/fakeBackend'
import { aListedProduct, aSearchResult } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { WISH_LIST_ID_KEY } from '@/wish-list/wishListState'
import { Favourites } from './Favourites'

const skuIdsOf = ({ body }: Sent) =>
  (body as { variables: { input: { skuIds: string[] } } }).variables.input.skuIds
const found = (request: Sent) => ({
  body: {
    data: { searchResults: aSearchResult(skuIdsOf(request).map((id) => aListedProduct({ id, name: id }))) },
  },
})

const takeBack = (name: string) =>
  userEvent.press(screen.getByRole('button', { name: `Remove ${name} from wishlist` }))

// Three removals in a row meet a reload that is held back, one that fails, and none at all.
it('keeps showing the list while it reloads after a removal, and if that fails', async () => {
  await asyncStore.save(WISH_LIST_ID_KEY, '["tea","soap","oats"]')
  let fails = false
  let answer = () => {}
  const { backend } = renderApp(<Favourites />, {
    answers: {
      GetFavouriteProducts: async (request) => {
        // Only a request for two products waits, until the test calls answer(). That is the reload
        // after "tea" is removed; those for three products or one go straight through.
        if (skuIdsOf(request).length === 2) await new Promise<void>((resolve) => (answer = resolve))
        return fails ? { body: { errors: [{ message: 'No' }] } } : found(request)
      },
    },
  })
  const asked = () => backend.sentTo('GetFavouriteProducts').map(skuIdsOf)
  await screen.findByText('soap')
  await takeBack('tea')
  await waitFor(() =>
    expect(asked()).toEqual([
      ['tea', 'soap', 'oats'],
      ['soap', 'oats'],
    ]),
  )
  // The reload is still held back here, so "soap" can only come from the earlier list.
  expect(screen.getByText('soap')).toBeOnTheScreen()
  answer()
  await waitFor(() => expect(screen.queryByText('tea')).not.toBeOnTheScreen())

  fails = true
  await takeBack('soap')
  const retry = await screen.findByText('Try again')
  // The old products stay on the screen beside the retry button.
  expect(screen.getByText('oats')).toBeOnTheScreen()
  fails = false
  await userEvent.press(retry)
  await waitFor(() => expect(screen.queryByText('soap')).not.toBeOnTheScreen())

  const sends = asked().length
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReset()
  await takeBack('oats')
  expect(await screen.findByText('No items in your favourites')).toBeOnTheScreen()
  // An emptied list needs no request, so the count is unchanged.
  expect(asked()).toHaveLength(sends)
  expect(said).toHaveBeenCalledWith('No items in your favourites', expect.anything())
})

it('says nothing if its last product is removed on another page', async () => {
  await asyncStore.save(WISH_LIST_ID_KEY, '["tea"]')
  // The reset also clears calls left from the test above, which does expect an announcement.
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReset()
  const Basket = () => <AddToWishListButton product={{ id: 'tea', name: 'tea', finalPrice: 1 }} />
  renderApp(stackOf({ Favourites, 'Basket:Basket': Basket }), { answers: { GetFavouriteProducts: found } })
  await screen.findByText('tea')
  act(() => navigate('Basket:Basket'))
  await takeBack('tea')
  // Favourites stays mounted but hidden beneath the basket, hence the option. Waiting for this
  // text ensures that the list is empty before the check for silence.
  await screen.findByText('No items in your favourites', { includeHiddenElements: true })
  expect(said).not.toHaveBeenCalled()
})
