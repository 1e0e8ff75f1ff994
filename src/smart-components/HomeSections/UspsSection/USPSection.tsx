/*
 * Turns a selling point from the backend into a tile, choosing the icon and the press behaviour by
 * its type. The icons record doubles as the list of known types: isUspType looks types up there,
 * and callers filter with it before rendering. Pressing a nearest-store tile starts the location
 * flow; other types rely on their link.
 */
import type { GetUspsQuery } from '@/backend/documents/GetUsps.generated'
import { DeliveryVanIcon } from '@/components/icons/DeliveryVanIcon'
import { GiftBoxIcon } from '@/components/icons/GiftBoxIcon'
import { LocationPinIcon } from '@/components/icons/LocationPinIcon'
import { RepeatIcon } from '@/components/icons/RepeatIcon'
import { canAskForLocationPermission, isLocationPermissionGranted } from '@/hooks/permissions'
import { showLocationSettingsAlert } from '@/hooks/settingsAlerts'
import { useCurrentLocation } from '@/hooks/useCurrentLocation'
import { Colours } from '@/theme/colours'
import { useIsDark } from '@/theme/darkMode'
import { logError } from '@/utils/log'
import { UspItem } from './UspItem'

/**
 * The list and its entries may both be null in the query result, hence the two NonNullable.
 */
type Usp = NonNullable<NonNullable<GetUspsQuery['cmsUsps']>[number]>

/**
 * A new type needs an entry in icons as well, or isUspType rejects it.
 */
export const UspType = {
  orderStatus: 'order-status',
  nextSubscription: 'next-subscription',
  nearestStore: 'nearest-store',
  orchardClub: 'orchard-club',
} as const
export type UspType = (typeof UspType)[keyof typeof UspType]

const icons = {
  [UspType.orderStatus]: DeliveryVanIcon,
  [UspType.nextSubscription]: RepeatIcon,
  [UspType.nearestStore]: LocationPinIcon,
  [UspType.orchardClub]: GiftBoxIcon,
}

/**
 * Own keys only, so a type such as 'toString' is not mistaken for a known one. Null, undefined and
 * the empty string are rejected too.
 */
export const isUspType = (type: string | null | undefined): type is UspType =>
  !!type && Object.hasOwn(icons, type)

/** Requests the shopper's location, so that the nearest store can be named next time. */
function useLocationFlow(link: Usp['link']) {
  const { getCurrentLocation, currentLocation } = useCurrentLocation()
  const locate = async () => {
    // With a link the press already leads somewhere, and with a known position there is nothing to
    // request.
    if (link || currentLocation) return
    // The second question is asked only if permission has not been granted yet. When both say no,
    // the settings alert is what is left.
    if ((await isLocationPermissionGranted()) || (await canAskForLocationPermission()))
      await getCurrentLocation()
    else showLocationSettingsAlert(false)
  }
  // The press handler returns nothing, so a rejected request has to be caught and logged here.
  return () =>
    void locate().catch((failure: unknown) =>
      logError({ scope: 'USPs', message: 'No position', error: failure }),
    )
}

/** A selling point, with the behaviour that its type needs. */
export function USPSection({ type, ...usp }: Usp) {
  const locate = useLocationFlow(usp.link)
  const isDark = useIsDark()
  // The guard also narrows the type for the icon lookup below. Unknown types must be filtered out
  // beforehand, because this throws while rendering.
  if (!isUspType(type)) throw new Error(unmapped(type))
  const Icon = icons[type]
  const color = (isDark ? usp.darkModeTextColor : usp.textColor) || Colours.OFF_BLACK
  return (
    <UspItem
      {...usp}
      Icon={<Icon color={color} />}
      onPress={type === UspType.nearestStore ? locate : undefined}
    />
  )
}

export const unmapped = (type: string | null | undefined) => `Unmapped USP ${type}`
