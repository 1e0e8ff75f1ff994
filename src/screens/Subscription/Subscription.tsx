/*
 * Loads the subscription named in the route and shows its details, with an overlay for loading and
 * failure. SubscriptionWithAuth puts that screen behind IsAuthenticated and mounts it afresh for
 * each user id.
 */
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'
import { useGetSubscriptionOrderQuery } from '@/backend/documents/GetSubscriptionOrder.generated'
import type { RouteParams } from '@/navigation/service/routeParams'
import { IsAuthenticated } from '@/smart-components/IsAuthenticated/IsAuthenticated'
import { useAuthentication } from '@/utils/authentication'
import { SubscriptionDetails } from './components/SubscriptionDetails'

type SubscriptionProps = { route: { params?: Partial<RouteParams['Account:Subscription']> } }

/** Shows one of the shopper's subscriptions. */
export function Subscription({ route }: SubscriptionProps) {
  const { user } = useAuthentication()
  const { subscriptionId = '' } = route.params ?? {}
  // The query waits for a user. With no-cache the answer stays out of Apollo's shared cache, so a
  // newly mounted screen asks the backend again.
  const { data, loading, refetch } = useGetSubscriptionOrderQuery({
    variables: { subscriptionId },
    skip: !user,
    fetchPolicy: 'no-cache',
  })
  // An answer without a subscription counts as a failure, even if the request itself succeeded, so
  // the shopper is offered a retry and not an empty page.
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
      {/* The key discards one shopper's data before the next shopper sees the screen. */}
      <Subscription key={user?.id} {...props} />
    </IsAuthenticated>
  )
}
