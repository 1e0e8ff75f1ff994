/*
 * Checks the scroll position for each target of one waypoint.
 */
import { getTargetYPosition } from './waypoints'

it.each([
  ['top', 400],
  ['middle', 450],
  ['end', 500],
] as const)('scrolls to the %s of a waypoint', (target, position) => {
  expect(getTargetYPosition(400, 100, target)).toBe(position)
})
