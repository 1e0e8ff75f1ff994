import { RequestButton } from '@/components/RequestButton/RequestButton'
import type { Position } from '@/platform/geolocation/types'
import { translateTemplate } from '@/regional/translation'
import { useLocationPress } from './useLocationPress'

type UseLocationButtonProps = {
  /** Called without a position on the press, then again with the device's position. */
  onReceiveLocation: (position?: Position) => void
}

export function UseLocationButton({ onReceiveLocation }: UseLocationButtonProps) {
  const { press, status } = useLocationPress(onReceiveLocation)
  return (
    <RequestButton
      type="secondary"
      requestButtonTestId="collection-form-current-location-button"
      buttonText={translateTemplate`Use my current location`}
      status={status}
      onPress={press}
    />
  )
}
