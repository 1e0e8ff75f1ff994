/** Where the pointer stands, in degrees clockwise from the wheel's top. */
export const POINTER_ANGLE = 20

/** Several turns: pictures of wheels are drawn for this number, so that the segment chosen ends under the pointer. */
const TURNS = 3000

/** How far the wheel turns, in degrees, to stop on one of its segments. */
export const landingAngle = (segment: number, count: number): number =>
  TURNS - (360 / count) * (segment + count - 1)
