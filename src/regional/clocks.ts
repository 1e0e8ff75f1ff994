import type { StoreCountry } from './regionConfig'

export const HOUR = 3_600_000
export const DAY = 24 * HOUR

/** The hours by which each country's clocks are ahead of UTC in winter. */
const winterOffsets: Record<string, number> = { GB: 0, IE: 0, NL: 1 } satisfies Record<
  keyof typeof StoreCountry,
  number
>

/** In all our countries the clocks change at the same moment, at 01:00 UTC on the last Sunday of the month. */
function changeOfClocks(year: number, month: number): number {
  const lastDay = Date.UTC(year, month + 1, 0, 1)
  return lastDay - new Date(lastDay).getUTCDay() * DAY
}

function isSummerTime(time: number): boolean {
  const year = new Date(time).getUTCFullYear()
  return time >= changeOfClocks(year, 2) && time < changeOfClocks(year, 9)
}

/**
 * Returns what clocks in a country show at a time: the milliseconds since the start of 1970 on those clocks. Each day
 * of a clock has 24 hours, so days can be counted in these numbers, and the UTC methods of `Date` read them.
 *
 * We work it out ourselves. `Intl` would be slower, and on phones it is the system's own, so it differs between iOS and
 * Android and knows only the time zone data of that phone.
 */
export function clockAt(time: Date, country: string): number {
  const offset = (winterOffsets[country] ?? 0) + (isSummerTime(time.getTime()) ? 1 : 0)
  return time.getTime() + offset * HOUR
}

/**
 * Returns the time at which clocks in a country show this. Of an hour that comes twice it is the first, and a time that
 * the clocks skip counts from before the change, as in a `Date`.
 */
export function timeOf(clock: number, country: string): Date {
  const inSummer = clock - ((winterOffsets[country] ?? 0) + 1) * HOUR
  return new Date(isSummerTime(inSummer) ? inSummer : inSummer + HOUR)
}
