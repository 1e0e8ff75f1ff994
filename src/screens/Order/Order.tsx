import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'
import type { RouteParams } from '@/navigation/service/routeParams'
import { IsAuthenticated } from '@/smart-components/IsAuthenticated/IsAuthenticated'
import { useAuthentication } from '@/utils/authentication'
import { OrderDetails } from './components/OrderDetails'
import { useGetOrderQuery } from './GetOrder.generated'

type OrderProps = { route: { params?: Partial<RouteParams['Account:Order']> } }

/** One of the shopper's orders. */
export function Order({ route }: OrderProps) {
  const { user, refreshAuth } = useAuthentication()
  const { orderId = '' } = route.params ?? {}
  const ochId = user?.ochId ?? ''
  const { data, loading, refetch } = useGetOrderQuery({
    variables: { ochId, orderId },
    skip: !ochId,
    // The cache identifies products by their id, so one order would show the deposits of another.
    fetchPolicy: 'no-cache',
  })
  const order = data?.order
  return (
    <Screen analyticsName="Order Detail" screenTestId="order-detail-screen">
      <OverlayStatus
        loading={loading && !order}
        hasFailed={Boolean(user) && !order}
        onRetry={() => (ochId ? refetch() : refreshAuth())}
        errorTestId="order-detail-error"
        loaderTestId="order-detail-loader"
      >
        {order && <OrderDetails order={order} orderId={orderId} />}
      </OverlayStatus>
    </Screen>
  )
}

export function OrderWithAuth(props: OrderProps) {
  const { user } = useAuthentication()
  return (
    <IsAuthenticated>
      {/* The key discards one shopper's data before the next shopper sees the screen. */}
      <Order key={user?.id} {...props} />
    </IsAuthenticated>
  )
}
