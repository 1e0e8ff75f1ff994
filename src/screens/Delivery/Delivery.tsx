/*
 * Picks the delivery or the collection form of a checkout from the route's method and gives both
 * the same way out once they complete.
 */
import { DeliveryMethod } from '@/checkout/checkoutRules'
import type { RouteParams } from '@/navigation/service/routeParams'
import { useLeaveScreen } from '@/navigation/service/useLeaveScreen'
import { DispatchMethodCollection } from '@/smart-components/ClickAndCollect/DispatchMethodCollection'
import { DispatchMethodDelivery } from '@/smart-components/HomeDelivery/DispatchMethodDelivery'

type DeliveryProps = { route: { params?: Partial<RouteParams['Checkout:Delivery']> } }

/** The step of the checkout that says how the order gets to the shopper. */
export function Delivery({ route }: DeliveryProps) {
  const { checkoutId = '', method } = route.params ?? {}
  const leave = useLeaveScreen()
  // Any method other than DELIVERY, a missing one included, ends up at collection, so a route
  // without params still draws a form.
  return method === DeliveryMethod.DELIVERY ? (
    <DispatchMethodDelivery checkoutId={checkoutId} onComplete={leave} />
  ) : (
    <DispatchMethodCollection checkoutId={checkoutId} onComplete={leave} />
  )
}
