import { asProduct } from './orderedProducts'

const small = { id: '1', address: 'small.png', resolution: 180 }
const large = { id: '2', address: 'large.png', resolution: 370 }

it.each([
  ['one picture', [small, large], [[small, large]]],
  ['sets of pictures', [null, [small, large], [large]], [null, [small, large], [large]]],
])('gives the tiles their sets when an order names %s', (_, images, sets) => {
  expect(asProduct({ images }).images).toEqual(sets)
})
