/*
 * Feeds the delivery cut-off from the CMS into the shared daily countdown, or renders nothing when
 * there is no countdown to show.
 */
import { useCmsDeliveryCountdownQuery } from '@/backend/documents/cmsDeliveryCountdown.generated'
import { DailyCountdown } from '@/composer/widgets/DailyCountdown/DailyCountdown'
import { translateTemplate } from '@/regional/translation'

/** Counts down the time left to order for delivery tomorrow, if the product is available. */
export function DeliveryCountdown({ isAvailable = true }: { isAvailable?: boolean }) {
  const { data } = useCmsDeliveryCountdownQuery()
  const countdown = data?.cmsDeliveryInformation?.countdown
  // This return has to stay below the query, because React hooks must run on every render. The
  // query therefore runs for unavailable products too.
  if (!isAvailable || !countdown || countdown.hidden) return null
  return (
    <DailyCountdown
      textStyle={{ textAlign: 'left' }}
      properties={{
        endHour: countdown.endTime ?? 0,
        countdownLength: countdown.countdownLength ?? 0,
        label: { after: translateTemplate` left for next day delivery` },
      }}
    />
  )
}
