import { parseISO } from 'date-fns/parseISO'
import { clockAt, timeOf } from './clocks'
import { sharedRegionConfig } from './sharedRegionConfig'

const country = () => sharedRegionConfig.locale.slice(-2)

/** What the clocks in the shop's country show at a time, see `clockAt`. */
export const shopClockAt = (time: Date): number => clockAt(time, country())
export const shopTimeOf = (clock: number): Date => timeOf(clock, country())

/** Takes an ISO string or milliseconds. A string without a time zone is read in that of the shop's country. */
export function readDate(value: string | number): Date {
  if (typeof value === 'number') return new Date(value)
  const hasTimeZone = /Z$|[T ].*[+-]/.test(value)
  return hasTimeZone ? parseISO(value) : shopTimeOf(parseISO(`${value}Z`).getTime())
}
