/*
 * Takes two hearts of one product through a failed save and the presses after it. It checks that
 * success is announced only once the product is stored, and that pressing one heart changes the
 * labels of both.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import * as asyncStore from '@/platform/asyncStore'
import { renderApp } from '@/testing/renderApp'
import { AddToWishListButton } from './AddToWishListButton'

const tea = { id: 'tea', name: 'Tea', finalPrice: 2 }
const press = () => fireEvent.press(screen.getByTestId('heart-touchable'))
const hearts = (label: string) => screen.getAllByRole('button', { name: label })

it('tells of a favourite once it is stored; all hearts of the product change together', async () => {
  renderApp(
    <>
      <AddToWishListButton product={tea} addToWishListButtonTestId="heart" />
      <AddToWishListButton product={tea} />
    </>,
  )
  // Only the first save is rejected; later ones reach the real function again.
  jest.spyOn(asyncStore, 'save').mockRejectedValueOnce(new Error('Full'))
  press()
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
  expect(screen.queryByText('Tea added to favourites')).toBeNull()

  press()
  await waitFor(() => expect(hearts('Add Tea to wishlist')).toHaveLength(2))

  press()
  press() // part of the first press
  expect(await screen.findByText('Tea added to favourites')).toBeOnTheScreen()
  expect(hearts('Remove Tea from wishlist')).toHaveLength(2)
})
