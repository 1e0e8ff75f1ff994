import { dateUtils, type WeekdayIdentifier } from '@/regional/dates'
import { translateTemplate } from '@/regional/translation'
import type { Maybe } from '@/utils/present'

/** The hours as the backend sends them: a day is null when the store is closed, and any field may be missing. */
export type WeekHours = {
  [day in WeekdayIdentifier]?: { opens?: string | null; closes?: string | null } | null
}
type Opening = {
  day: WeekdayIdentifier
  daysAhead: number
  opens: string
  closes: string
  opensAt: Date
  isOpen: boolean
}

/** Returns "09:00 - 17:30", or an empty string when the store is closed today. */
export function todayOpenHours(week: WeekHours, now = dateUtils.now()): string {
  const { opens, closes } = week[dateUtils.getDayIdentifier(now)] ?? {}
  return opens && closes ? `${opens} - ${closes}` : ''
}

/** Returns the current opening period, or the next one within a week. */
function currentOrNextOpening(week: Maybe<WeekHours>, now: Date): Opening | undefined {
  // We start at yesterday, whose hours may run past midnight, and end a week from today.
  for (let daysAhead = -1; daysAhead <= 7; daysAhead++) {
    const date = dateUtils.getStartOfDay(now, daysAhead)
    const day = dateUtils.getDayIdentifier(date)
    const { opens, closes } = week?.[day] ?? {}
    if (!opens || !closes) continue
    const opensAt = dateUtils.getDateAtTimeFrom24String(date, opens)
    const closesSameDay = dateUtils.getDateAtTimeFrom24String(date, closes)
    const closesAt =
      closesSameDay > opensAt
        ? closesSameDay
        : dateUtils.getDateAtTimeFrom24String(dateUtils.getStartOfDay(date, 1), closes)
    if (now < closesAt) return { day, daysAhead, opens, closes, opensAt, isOpen: opensAt <= now }
  }
  return undefined
}

/** Returns the current time if the store is open, or else the time at which it next opens. */
export function getCurrentOrNextOpenTime(week: Maybe<WeekHours>, now = dateUtils.now()): Date | null {
  const next = currentOrNextOpening(week, now)
  if (!next) return null
  return next.isOpen ? now : next.opensAt
}

/** Says whether a store is open, and until or from when. */
export function getFriendlyOpenStatus(week: Maybe<WeekHours>, now = dateUtils.now()): string {
  const next = currentOrNextOpening(week, now)
  if (!next) return ' - '
  const { day, daysAhead, opens, closes, isOpen } = next
  if (isOpen) return translateTemplate`Open today until ${closes}`
  if (daysAhead === 0) return translateTemplate`Open today from ${opens}`
  if (daysAhead === 1) return translateTemplate`Open tomorrow from ${opens}`
  const name = dateUtils.getDayNameForIdentifier(day)
  return translateTemplate`Open ${name} from ${opens}`
}
