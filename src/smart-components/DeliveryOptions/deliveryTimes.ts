import { dateUtils } from '@/regional/dates'
import { translateTemplate } from '@/regional/translation'
import { daysOf, type DeliveryOption } from './choice'

/** Says by when to order and when the order arrives. Missing or invalid dates are left out. */
export function deliveryTimes({ cutoff, timeWindow }: DeliveryOption, now: Date): string[] {
  const lastOrder = dateUtils.getFriendlyDayAndTimeLabel(dateUtils.getDateFrom(cutoff ?? ''), now)
  const arrival = dateUtils.getDateFrom(timeWindow?.to ?? '')
  const lastDay = dateUtils.getFriendlyDateLabel(arrival, now)
  const arrives = dateUtils.isTomorrow(arrival, now)
    ? translateTemplate`Delivers tomorrow`
    : translateTemplate`Delivers on or before ${lastDay}`
  return [lastOrder && translateTemplate`Order before ${lastOrder}`, lastDay && arrives].filter(Boolean)
}

/** Counts the options and days for which it is too late to order. */
export const countClosed = (options: readonly DeliveryOption[], now: Date): number =>
  options
    .flatMap((option) => [option, ...daysOf(option)])
    .filter(({ cutoff }) => dateUtils.getDateFrom(cutoff ?? '') <= now).length
