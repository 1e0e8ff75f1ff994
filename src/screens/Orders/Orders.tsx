/*
 * Shows the signed-in shopper's order history with its loading, failed and empty states. `Orders`
 * takes the customer number from the authentication state and hands it to `OrderHistory`, which
 * creates the paged list for it. The list's state flows down to `OrdersList`, while pulling,
 * scrolling and retrying call back into the list. Returning to the screen refreshes the list too,
 * if an order has been placed since.
 */
import { ParcelIcon } from '@/components/icons/ParcelIcon'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { NoResults } from '@/components/NoResults/NoResults'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'
import { navigate, push } from '@/navigation/service/navigationService'
import { AccountStackScreens, MainTabsScreens } from '@/navigation/service/routes'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { translateTemplate } from '@/regional/translation'
import { IsAuthenticated } from '@/smart-components/IsAuthenticated/IsAuthenticated'
import { useAuthentication } from '@/utils/authentication'
import { usePagedList } from '@/utils/usePagedList'
import { OrdersList } from './components/OrdersList'
import { areOrdersOutdated, createOrderList, withoutDoubles } from './orderList'

const NoOrders = () => (
  <NoResults
    noResultsTestId="orders-no-order-results"
    Icon={ParcelIcon}
    title={translateTemplate`No orders`}
    text={translateTemplate`You haven't made any orders yet`}
    ctaText={translateTemplate`Start shopping`}
    ctaAccessibilityLabel={translateTemplate`Button to start browsing our products`}
    ctaAccessibilityHint={translateTemplate`Tap to start browsing our products`}
    onPressCta={() => navigate(MainTabsScreens.BROWSE)}
  />
)

/**
 * Without a customer number, returning to the screen refreshes nothing, and a retry calls
 * `refreshAuth` instead of loading the list.
 */
function OrderHistory({ ochId }: { ochId: string }) {
  const { user, refreshAuth } = useAuthentication()
  const notifyFailure = useNotifyFailure()
  const { list, items, isLoading, isRefreshing, hasFailed, nextPage } = usePagedList(() =>
    createOrderList(ochId),
  )
  const refresh = async () => {
    // The refresh resolves to false on failure, so the notice depends on this result and not on a
    // catch.
    const isFresh = await list.refresh()
    if (!isFresh) notifyFailure()
  }
  // The list may be open in its tab while an order is placed in another. A list that has failed is fetched again anyway.
  useOnFocus(() => {
    // The result is ignored here: unlike a pull by the shopper, this refresh fails without a
    // notice.
    if (ochId && !hasFailed && areOrdersOutdated(ochId)) void list.refresh()
  })
  // An error is shown only if there is a user, but `hasFailed` alone is enough to hold back "No
  // orders". A failed request must not look like an empty history.
  return (
    <OverlayStatus
      loading={isLoading}
      hasFailed={Boolean(user) && hasFailed}
      onRetry={() => (ochId ? list.load() : refreshAuth())}
      errorTestId="orders-list-error"
      loaderTestId="orders-list-loader"
    >
      <OrdersList
        orders={withoutDoubles(items)}
        isRefreshing={isRefreshing}
        nextPage={nextPage}
        onRefresh={() => void refresh()}
        onLoadMore={() => void list.loadMore()}
        onSelectItem={(orderId) => push(AccountStackScreens.ORDER, { orderId })}
        EmptyComponent={isLoading || hasFailed ? undefined : <NoOrders />}
      />
    </OverlayStatus>
  )
}

/** Lists the shopper's orders. */
export function Orders() {
  const ochId = useAuthentication().user?.ochId ?? ''
  // The key remounts the history when the customer number changes, so one shopper's list is never
  // carried over to another.
  return (
    <Screen analyticsName="Orders List" screenTestId="orders-list-screen">
      <OrderHistory key={ochId} ochId={ochId} />
    </Screen>
  )
}

export const OrdersWithAuth = () => (
  <IsAuthenticated>
    <Orders />
  </IsAuthenticated>
)
