import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'
import { useGetSubscriptionOrderQuery } from '@/backend/documents/GetSubscriptionOrder.generated'
import type { RouteParams } from '@/navigation/service/routeParams'
import { IsAuthenticated } from '@/smart-components/IsAuthenticated/IsAuthenticated'
import { useAuthentication } from '@/utils/authentication'
import { SubscriptionDetails } from './components/SubscriptionDetails'

type SubscriptionProps = { route: { params?: Partial<RouteParams['Account:Subscription']> } }

/** What the shopper gets again and again. */
export function Subscription({ route }: SubscriptionProps) {
  const { user } = useAuthentication()
  const { subscriptionId = '' } = route.params ?? {}
  const { data, loading, refetch } = useGetSubscriptionOrderQuery({
    variables: { subscriptionId },
    skip: !user,
    fetchPolicy: 'no-cache',
  })
  const subscription = data?.subscriptionOrder
  return (
    <Screen analyticsName="Account Subscription" screenTestId="account-subscription-screen">
      <OverlayStatus
        loading={loading}
        hasFailed={Boolean(user) && !subscription}
        onRetry={refetch}
        errorTestId="subscription-error"
        loaderTestId="subscription-loader"
      >
        {subscription && <SubscriptionDetails subscription={subscription} />}
      </OverlayStatus>
    </Screen>
  )
}

export function SubscriptionWithAuth(props: SubscriptionProps) {
  const { user } = useAuthentication()
  return (
    <IsAuthenticated>
      {/* Nothing of what one shopper was shown stays for the next one. */}
      <Subscription key={user?.id} {...props} />
    </IsAuthenticated>
  )
}
