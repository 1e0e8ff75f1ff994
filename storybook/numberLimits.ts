/**
 * Keeps numbers within optional limits and, for sliders, on steps counted from min.
 */
export type NumberLimits = { min?: number; max?: number; step?: number; slider?: boolean }

export const within = (value: number, { min = -Infinity, max = Infinity }: NumberLimits): number =>
  Math.min(max, Math.max(min, value))

/** Rounds a value to the nearest step of the slider. */
export function onStep(value: number, limits: NumberLimits): number {
  const { min = 0, step = 1 } = limits
  const steps = (count: number) => Number((min + count * step).toFixed(10)) // 3 * 0.1 is 0.30000000000000004
  const nearest = Math.round((within(value, limits) - min) / step)
  // With max 10 and step 4, 10 is 2.5 steps and rounds to 3; 12 exceeds max, so 8 is returned.
  return steps(nearest) > within(steps(nearest), limits) ? steps(nearest - 1) : steps(nearest)
}
