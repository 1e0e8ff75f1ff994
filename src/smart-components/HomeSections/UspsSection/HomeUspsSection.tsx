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

/** Where the shopper is, as soon and as long as we may know. */
function usePermittedLocation() {
  const { hasLocationPermission } = usePermissions().permissions
  const { getCurrentLocation, currentLocation } = useCurrentLocation()
  const locate = useEffectEvent(() => {
    // Without a position there is no store to name, and the rest is as good.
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
  // What is known stays until the next answer is there.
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

/** What is good to know for this shopper: an order on its way, the nearest store, points. */
export const HomeUspsSection = (props: HomeUspsSectionProps) => (
  // Nobody sees for a moment what was meant for the last shopper.
  <Usps key={useAuthentication().user?.ochId} {...props} />
)
