type Distance = { value?: number | string | null; unit?: string | null }

/** "2.5 miles"; nothing where it is not known. */
export function storeDistance(distance: Distance | null | undefined): string {
  const value = parseFloat(`${distance?.value ?? ''}`)
  if (Number.isNaN(value)) return ''
  // Plain printing would make 1.1 of 1.15.
  const rounded = (Math.round(value * 10) / 10).toFixed(1)
  const unit = distance?.unit === 'mi' ? 'miles' : distance?.unit
  return unit ? `${rounded} ${unit}` : rounded
}

export const convertMetresToMiles = (metres = 0): number => metres * 0.000621371
