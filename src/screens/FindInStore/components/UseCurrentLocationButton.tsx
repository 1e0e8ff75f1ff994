import { ActivityIndicator } from 'react-native'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { MapPinIcon } from '@/components/icons/MapPinIcon'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import type { Position } from '@/platform/geolocation/types'
import { translateTemplate } from '@/regional/translation'
import { useLocationPress } from '@/smart-components/UseLocationButton/useLocationPress'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontWeight } from '@/theme/typeScale'

type UseCurrentLocationButtonProps = {
  /** Called without a position on the press, and again with the device's position once that is known. */
  onReceiveLocation: (position?: Position) => void
  /** Returns false once a town was chosen or the page has closed, so that a late location error is not shown. */
  isAwaitingPosition: () => boolean
}

const link = { alignSelf: 'flex-end', minHeight: 44 } as const

export function UseCurrentLocationButton({
  onReceiveLocation,
  isAwaitingPosition,
}: UseCurrentLocationButtonProps) {
  const color = useColour({ light: Colours.DARK_GREEN, dark: Colours.LIGHT_GREEN })
  const { notify } = useInAppNotification()
  const { press, status } = useLocationPress(onReceiveLocation)
  const locate = () => {
    const message = translateTemplate`We couldn't find out where you are. Try a town or postcode.`
    press().catch(() => isAwaitingPosition() && notify({ message, variant: 'error', timeout: 5000 }))
  }
  return (
    <FauxLink
      fauxLinkTestId="find-in-store-current-location"
      accessibilityRole="button"
      text={translateTemplate`Use current location`}
      textStyle={{ color, fontWeight: FontWeight.SEMI_BOLD }}
      icon={
        status === AsyncStatus.LOADING ? (
          <ActivityIndicator size={Spacing.M} color={color} />
        ) : (
          <MapPinIcon size={Spacing.M} color={color} />
        )
      }
      // The link is high enough already. A larger hit area would take presses from the field above.
      hitSlop={0}
      onPress={locate}
      style={link}
    />
  )
}
