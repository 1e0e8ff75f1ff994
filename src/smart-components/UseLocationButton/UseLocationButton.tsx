import { RequestButton } from '@/components/RequestButton/RequestButton'
import type { Position } from '@/platform/geolocation/types'
import { translateTemplate } from '@/regional/translation'
import { useLocationPress } from './useLocationPress'

type UseLocationButtonProps = {
  /** Called with nothing at the press, then with where the device is. */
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
