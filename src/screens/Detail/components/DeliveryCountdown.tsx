import { useCmsDeliveryCountdownQuery } from '@/backend/documents/cmsDeliveryCountdown.generated'
import { DailyCountdown } from '@/composer/widgets/DailyCountdown/DailyCountdown'
import { translateTemplate } from '@/regional/translation'

/** How long an order still arrives tomorrow, for a product that can be bought. */
export function DeliveryCountdown({ isAvailable = true }: { isAvailable?: boolean }) {
  const { data } = useCmsDeliveryCountdownQuery()
  const countdown = data?.cmsDeliveryInformation?.countdown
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
