/*
 * Maps each order to a card in a virtualised list and reports pulling, scrolling and selecting to
 * its parent. It holds no state: the parent decides what is loading and what an empty list shows.
 * Reaching the end and pressing retry in the footer both lead to `onLoadMore`, but scrolling does
 * so only while `nextPage` is `idle`.
 */
import type { ReactElement } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { NextPage } from '@/components/ListLoadingIndicator/NextPage'
import { RefreshControl } from '@/components/RefreshControl/RefreshControl'
import { formColumn } from '@/theme/pageColumn'
import { Spacing } from '@/theme/sizes'
import type { NextPageState } from '@/utils/pagedList'
import type { ListedOrder } from '../orderList'
import { OrderListItem } from './OrderListItem'

type OrdersListProps = {
  /**
   * Doubles must be removed beforehand, because the ids serve as keys.
   */
  orders: ListedOrder[]
  isRefreshing: boolean
  nextPage: NextPageState
  onRefresh(): void
  /**
   * Called within half a list height of the end, so on a list 800 high when 400 are left to
   * scroll.
   */
  onLoadMore(): void
  onSelectItem(orderId: string): void
  /**
   * Undefined while the orders are loading or have failed to load, so that nothing claims there
   * are none.
   */
  EmptyComponent: ReactElement | undefined
}

/**
 * `flexGrow` lets the content fill the screen even when the list is empty or short.
 */
const styles = StyleSheet.create({ list: { ...formColumn, flexGrow: 1, paddingTop: Spacing.M } })

/** A list of orders that loads the next page near its end. */
export const OrdersList = ({ orders, nextPage, onLoadMore, onSelectItem, ...props }: OrdersListProps) => (
  <FlatList
    testID="orders-list"
    data={orders}
    keyExtractor={({ id }, index) => id ?? `${index}`}
    initialNumToRender={3}
    renderItem={({ item: order }) => (
      <OrderListItem
        statusTitle={order.status?.title}
        statusDescription={order.status?.description}
        statusIcon={order.status?.icon}
        orderNumber={order.id}
        orderTotal={order.priceSummary?.totalCharged?.amount}
        orderDate={order.orderDate}
        parcels={order.parcels}
        onSelectItem={onSelectItem}
      />
    )}
    ListEmptyComponent={props.EmptyComponent}
    ListFooterComponent={<NextPage state={nextPage} onRetry={onLoadMore} />}
    onEndReachedThreshold={0.5}
    // It does not load after a failure: the retry button changes the list's length, which fires this event again.
    onEndReached={() => nextPage === 'idle' && onLoadMore()}
    refreshControl={<RefreshControl refreshing={props.isRefreshing} onRefresh={props.onRefresh} />}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.list}
  />
)
