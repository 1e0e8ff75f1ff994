/*
 * Checks that both shapes of an order's images come out as a list of sets, with a null set kept in
 * its place.
 */
import { asProduct } from './orderedProducts'

const small = { id: '1', address: 'small.png', resolution: 180 }
const large = { id: '2', address: 'large.png', resolution: 370 }

it.each([
  ['one picture in several sizes', [small, large], [[small, large]]],
  ['several pictures', [null, [small, large], [large]], [null, [small, large], [large]]],
])('reads the pictures of an ordered product from %s', (_, images, sets) => {
  expect(asProduct({ images }).images).toEqual(sets)
})
