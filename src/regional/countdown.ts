import { readDate } from './shopTime'
import { translateTemplate } from './translation'

type CountdownLabelOptions = {
  beforeText?: string
  afterText?: string
  dayLabel?: string
  hourLabel?: string
  minuteLabel?: string
  secondLabel?: string
}
type CountdownLabels = {
  /** The label is empty once the end has passed. */
  label: string
  accessibleLabel: string
}

/** Days, hours, minutes and seconds that are left, from the largest that is not 0 down to the seconds. */
function unitsLeft(milliseconds: number): { value: number; unit: 0 | 1 | 2 | 3 }[] {
  const seconds = Math.floor(milliseconds / 1000)
  const values = [
    Math.floor(seconds / 86_400),
    Math.floor(seconds / 3600) % 24,
    Math.floor(seconds / 60) % 60,
    seconds % 60,
  ]
  const first = values.findIndex((value) => value > 0)
  return values.map((value, unit) => ({ value, unit: unit as 0 })).slice(first < 0 ? 3 : first)
}

const spoken = (value: number, unit: 0 | 1 | 2 | 3) =>
  [
    () => (value === 1 ? translateTemplate`1 day` : translateTemplate`${value} days`),
    () => (value === 1 ? translateTemplate`1 hour` : translateTemplate`${value} hours`),
    () => (value === 1 ? translateTemplate`1 minute` : translateTemplate`${value} minutes`),
    () => (value === 1 ? translateTemplate`1 second` : translateTemplate`${value} seconds`),
  ][unit]?.() ?? ''

/** Returns "2d 4h 10m 5s" between the given texts, and the same in words for screen readers. */
export function getCountdownLabels(end: string | Date, options: CountdownLabelOptions = {}): CountdownLabels {
  const { beforeText = '', afterText = '' } = options
  const left = (typeof end === 'string' ? readDate(end) : end).getTime() - Date.now()
  if (!(left > 0)) return { label: '', accessibleLabel: '' }
  const units = unitsLeft(left)
  const labels = [
    options.dayLabel ?? translateTemplate`d`,
    options.hourLabel ?? translateTemplate`h`,
    options.minuteLabel ?? translateTemplate`m`,
    options.secondLabel ?? translateTemplate`s`,
  ]
  const written = units.map(({ value, unit }) => `${value}${labels[unit]}`).join(' ')
  const words = units.map(({ value, unit }) => spoken(value, unit)).join(', ')
  return { label: beforeText + written + afterText, accessibleLabel: beforeText + words + afterText }
}

/** The largest unit that is left, in words; "0 seconds" when the end has passed. */
export function timeLeftStr(endTime: number): string {
  const [largest] = unitsLeft(Math.max(0, endTime - Date.now()))
  return largest ? spoken(largest.value, largest.unit) : ''
}
