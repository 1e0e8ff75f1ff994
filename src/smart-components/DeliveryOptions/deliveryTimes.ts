import { dateUtils } from '@/regional/dates'
import { translateTemplate } from '@/regional/translation'
import type { DeliveryOption } from './choice'

/** Says by when to order and when the order arrives. Missing or invalid dates are left out. */
export function deliveryTimes({ cutoff, timeWindow }: DeliveryOption): string[] {
  const lastOrder = dateUtils.getFriendlyDayAndTimeLabel(dateUtils.getDateFrom(cutoff ?? ''))
  const arrival = dateUtils.getDateFrom(timeWindow?.to ?? '')
  const lastDay = dateUtils.getFriendlyDateLabel(arrival)
  const arrives = dateUtils.isTomorrow(arrival)
    ? translateTemplate`Delivers tomorrow`
    : translateTemplate`Delivers on or before ${lastDay}`
  return [lastOrder && translateTemplate`Order before ${lastOrder}`, lastDay && arrives].filter(Boolean)
}
