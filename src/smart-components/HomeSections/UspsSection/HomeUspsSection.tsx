import { useEffect, useEffectEvent } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useGetUspsQuery } from '@/backend/documents/GetUsps.generated'
import { HorizontalScrollList } from '@/components/HorizontalScrollList/HorizontalScrollList'
import { useCurrentLocation } from '@/hooks/useCurrentLocation'
import { usePermissions } from '@/hooks/usePermissions'
import { useLoyalty } from '@/loyalty/loyaltyState'
import { Spacing } from '@/theme/sizes'
import { useAuthentication } from '@/utils/authentication'
import { logError } from '@/utils/log'
import { present } from '@/utils/present'
import { GhostLoaderHorizontalScrollCategories } from './GhostLoaderHorizontalScrollCategories'
import { isUspType, unmapped, USPSection } from './USPSection'

type HomeUspsSectionProps = { containerStyle?: StyleProp<ViewStyle> }

/** Returns the shopper's location, but only while the app has permission to use it. */
function usePermittedLocation() {
  const { hasLocationPermission } = usePermissions().permissions
  const { getCurrentLocation, currentLocation } = useCurrentLocation()
  const locate = useEffectEvent(() => {
    // A failure is ignored: without a position only the nearest store is missing.
    if (!currentLocation) getCurrentLocation().catch(() => undefined)
  })
  useEffect(() => {
    if (hasLocationPermission) locate()
  }, [hasLocationPermission])
  return hasLocationPermission ? currentLocation : undefined
}

function Usps({ containerStyle }: HomeUspsSectionProps) {
  const location = usePermittedLocation()
  const { oclCard } = useLoyalty()
  const { data, previousData, loading } = useGetUspsQuery({
    variables: { lat: location?.latitude, long: location?.longitude, oclCardNumber: oclCard },
    fetchPolicy: 'network-only',
  })
  // The previous data stays until the next response arrives.
  const answer = loading ? (data ?? previousData) : data
  const usps = present(answer?.cmsUsps)
  const unknown = usps.filter(({ type }) => !isUspType(type)).map(({ type }) => unmapped(type))

  const warning = unknown.join()
  useEffect(() => {
    if (warning) logError({ scope: 'USPs', message: warning })
  }, [warning])

  if (loading && !answer)
    return (
      <View style={containerStyle}>
        <GhostLoaderHorizontalScrollCategories containerSize={100} />
      </View>
    )
  if (!answer?.cmsUsps) return null
  return (
    <View style={containerStyle}>
      <HorizontalScrollList spacing={Spacing.S}>
        {usps
          .filter(({ type }) => isUspType(type))
          .map((usp, index) => (
            <USPSection key={usp.id ?? index} {...usp} />
          ))}
      </HorizontalScrollList>
    </View>
  )
}

/** Shows personal highlights: an order on its way, the nearest store, loyalty points. */
export const HomeUspsSection = (props: HomeUspsSectionProps) => (
  // The key remounts the section, so that the previous shopper's data never shows, even briefly.
  <Usps key={useAuthentication().user?.ochId} {...props} />
)
