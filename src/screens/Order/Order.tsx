import { OverlayError } from '@/components/Overlay/OverlayError'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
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
    // Lines are known by their product: in the cache one order would show the prices and quantities of another.
    fetchPolicy: 'no-cache',
  })
  const order = data?.order
  return (
    <Screen analyticsName="Order Detail" screenTestId="order-detail-screen">
      <OverlayError
        showError={Boolean(user) && !order && !loading}
        overlayErrorTestId="order-detail-error"
        onPressCta={() => void (ochId ? refetch() : refreshAuth())}
      >
        <OverlayLoader loading={loading} overlayLoaderTestId="order-detail-loader">
          {order && <OrderDetails order={order} orderId={orderId} />}
        </OverlayLoader>
      </OverlayError>
    </Screen>
  )
}

export function OrderWithAuth(props: OrderProps) {
  const { user } = useAuthentication()
  return (
    <IsAuthenticated>
      {/* Nothing of what one shopper was shown stays for the next one. */}
      <Order key={user?.id} {...props} />
    </IsAuthenticated>
  )
}
