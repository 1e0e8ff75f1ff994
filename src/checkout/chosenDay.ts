import { makeVar } from '@apollo/client'
import { graphqlClient } from '@/backend/graphqlClient'
import { deliveryNominatedDayIdVar } from '@/backend/localState'
import { dateUtils } from '@/regional/dates'
import type { Maybe } from '@/utils/present'
import { DeliveryMethod } from './checkoutRules'
import { GetCheckoutStatusDataDocument } from './checkoutStatus.generated'
import { GetDeliveryOptionsDocument } from './deliveryOptions.generated'

// A checkout may stay open for days, until the day that was chosen for its delivery has passed. Such a choice counts as
// none, or the order would come on another day without a word. For home delivery the backend's checkout names only the
// option, so the app remembers the day itself. For a collection the checkout has the time window.

type Text = Maybe<string>
type TimeWindow = Maybe<{ from?: Text; to?: Text }>

/** A day, or a part of one, on which an order can be delivered. Any of its times may be missing. */
export type DayToChoose = { cutoff?: Text; timeWindow?: TimeWindow }

/**
 * The day for which a checkout's delivery option was saved, and when. Nobody can order for it from `closesAt` on. For a
 * collection only `savedAt` counts.
 */
type SavedDay = { checkoutId: string; option: string; from?: Text; closesAt: number; savedAt: number }
export const savedDayVar = makeVar<SavedDay | null>(null)

/**
 * Returns the first of the times that is later than `since`, or Infinity. Pass when the choice was saved: if a time had
 * passed already, the phone's clock is wrong, and would refuse each day that the backend offers.
 */
const firstOf = (times: Text[], since = 0) =>
  Math.min(...times.map((time) => dateUtils.getDateFrom(time ?? '').getTime()).filter((time) => time > since))

const endOf = (timeWindow: TimeWindow) => timeWindow?.to ?? timeWindow?.from

/** Call this when the backend has accepted a delivery or collection option. Most options have no day to choose. */
export function noteSavedDay(checkoutId: string, option: string, day?: DayToChoose): void {
  const savedAt = Date.now()
  const closesAt = firstOf([day?.cutoff, endOf(day?.timeWindow)], savedAt)
  savedDayVar({ checkoutId, option, from: day?.timeWindow?.from, closesAt, savedAt })
  if (day) deliveryNominatedDayIdVar(day.timeWindow?.from ?? '')
}

/** Call this when nobody knows whether the backend has accepted another day, so that the shopper is asked again. */
export function forgetSavedDay(checkoutId: string, option: string): void {
  savedDayVar({ checkoutId, option, closesAt: 0, savedAt: 0 })
  deliveryNominatedDayIdVar('')
}

/**
 * Asks the backend whether the day that was chosen for a delivery is still on offer, and forgets it otherwise. It may be
 * fully booked, or be over although the phone's clock says something else.
 */
export async function checkSavedDay(
  checkoutId: string,
  { total, isStaff }: { total?: Maybe<number>; isStaff?: Maybe<boolean> },
): Promise<void> {
  const saved = savedDayVar()
  if (saved?.checkoutId !== checkoutId || !saved.from) return
  const { data } = await graphqlClient.query({
    query: GetDeliveryOptionsDocument,
    variables: { checkoutId, basketAmount: total, isUserStaff: isStaff ?? false },
    fetchPolicy: 'no-cache',
  })
  const isOffered = data?.deliveryOptions?.some(
    (option) =>
      option?.id === saved.option && option.subOptions?.some((day) => day?.timeWindow?.from === saved.from),
  )
  if (isOffered === false && savedDayVar() === saved) forgetSavedDay(checkoutId, saved.option)
}

type Located = Maybe<{
  id?: Text
  location?: Maybe<{ type?: Text; deliveryOption?: Maybe<{ id?: Text; timeWindow?: TimeWindow }> }>
}>

/** Returns the time from which a checkout's delivery or collection can no longer be ordered as it was chosen. */
export function getClosingTime(checkout: Located, savedDay: SavedDay | null): number {
  const { type, deliveryOption } = checkout?.location ?? {}
  const saved = savedDay?.checkoutId === checkout?.id ? savedDay : undefined
  if (type === DeliveryMethod.STORE) return firstOf([endOf(deliveryOption?.timeWindow)], saved?.savedAt)
  return saved && saved.option === deliveryOption?.id ? saved.closesAt : Infinity
}

/** Whether it is too late for the day of a checkout's delivery or collection, at this very moment. */
export function isTooLate(checkoutId: string): boolean {
  const known = graphqlClient.cache.readQuery({
    query: GetCheckoutStatusDataDocument,
    variables: { checkoutId },
    returnPartialData: true,
  })
  return Date.now() >= getClosingTime(known?.checkout, savedDayVar())
}
