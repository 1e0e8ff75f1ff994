/** The pointer's position, in degrees clockwise from the top of the wheel. */
export const POINTER_ANGLE = 20

/**
 * Several turns, in degrees. Wheel pictures are designed for this number, so that the chosen segment ends under the
 * pointer.
 */
const TURNS = 3000

/** How far the wheel turns, in degrees, to stop on one of its segments. */
export const landingAngle = (segment: number, count: number): number =>
  TURNS - (360 / count) * (segment + count - 1)
