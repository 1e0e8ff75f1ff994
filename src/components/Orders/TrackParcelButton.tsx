/*
 * Renders the button that opens a parcel's tracking link and reports the tap to analytics.
 */
import { trackTrackParcelTap } from '@/analytics/tracking/account'
import { openLink } from '@/navigation/service/openLink'
import { translateTemplate } from '@/regional/translation'
import { Button, type ButtonProps } from '../Button/Button'
import type { ParcelPlace } from './ParcelTitle'

/**
 * `place` counts from 1 and goes into the texts unchanged.
 */
type TrackParcelButtonProps = ParcelPlace &
  Pick<ButtonProps, 'touchableTestId' | 'style'> & { orderId: string; trackingLink: string }

const trackText = (place: number, count: number) => translateTemplate`Track parcel ${place} of ${count}`
/**
 * The visible text names only the parcel. The spoken label adds the order, which tells apart
 * buttons that would otherwise all read "Track parcel 1 of 2".
 */
const trackLabel = (place: number, count: number, orderId: string) =>
  translateTemplate`Tap to track parcel ${place} of ${count} for order ${orderId}`
const trackHint = (place: number, count: number, orderId: string) =>
  translateTemplate`Opens the order tracker parcel ${place} of ${count} for order ${orderId}`

/** Opens the carrier's own page. */
export const TrackParcelButton = (props: TrackParcelButtonProps) => {
  const { place, count, orderId, trackingLink, touchableTestId, style } = props
  return (
    <Button
      type="secondary"
      touchableTestId={touchableTestId}
      text={trackText(place, count)}
      accessibilityLabel={trackLabel(place, count, orderId)}
      accessibilityHint={trackHint(place, count, orderId)}
      onPress={() => {
        // `void` drops the result, so the tap is reported without waiting for the link to open.
        void openLink(trackingLink, { mayAct: false })
        trackTrackParcelTap()
      }}
      style={style}
    />
  )
}
