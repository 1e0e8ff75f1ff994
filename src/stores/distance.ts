type Distance = { value?: number | string | null; unit?: string | null }

/** Formats a distance as "2.5 miles", or returns an empty string when it is unknown. */
export function storeDistance(distance: Distance | null | undefined): string {
  const value = parseFloat(`${distance?.value ?? ''}`)
  if (Number.isNaN(value)) return ''
  // `toFixed` alone would turn 1.15 into 1.1.
  const rounded = (Math.round(value * 10) / 10).toFixed(1)
  const unit = distance?.unit === 'mi' ? 'miles' : distance?.unit
  return unit ? `${rounded} ${unit}` : rounded
}

export const convertMetresToMiles = (metres = 0): number => metres * 0.000621371
