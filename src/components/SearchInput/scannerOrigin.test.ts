/*
 * Builds small navigation trees below a MainTabs route and checks which origin is found for each.
 */
import type { NavigationState } from '@react-navigation/native'
import { scannerOrigin } from './scannerOrigin'

/** Builds nested navigation state. Each list holds the open routes of one navigator, with the top one last. */
const opened = (...navigators: string[][]) =>
  navigators.reduceRight<object | undefined>(
    (state, names) => ({
      index: names.length - 1,
      routes: names.map((name, i) => (i === names.length - 1 ? { name, state } : { name })),
    }),
    undefined,
  ) as NavigationState

// Each row holds the expected origin, then the inner navigators from the outside in. In the first
// row Account:Favourites is found although Account:Browse lies above it, because a match may be
// anywhere in the parent's routes.
it.each([
  ['Account:Favourites', ['Account:Account', 'Account:Favourites', 'Account:Browse'], ['Browse:Detail']],
  ['Browse:Categories', ['Home', 'Browse'], ['Browse:Categories', 'Browse:Search']],
  ['Basket:Basket', ['Basket:Basket', 'Basket:Browse'], ['Browse:Listing']],
  ['Home:Home', ['Home:Home', 'Home:Browse'], ['Browse:Listing']],
  ['Home:Home', ['Home'], ['Home:Home']],
])('knows that the scanner was opened from %s', (origin, ...navigators) => {
  expect(scannerOrigin(opened(['MainTabs'], ...navigators))).toBe(origin)
})
