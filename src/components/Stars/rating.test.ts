/*
 * Checks that figures have one decimal, round halves up and stay within 0 and 5.
 */
import { ratingFigure } from './rating'

it.each([
  [4, '4.0'],
  [2.25, '2.3'],
  [1.15, '1.2'],
  [4.94, '4.9'],
  [7, '5.0'],
  [-1, '0.0'],
])('shows the rating %d as %s', (rating, figure) => {
  expect(ratingFigure(rating)).toBe(figure)
})
