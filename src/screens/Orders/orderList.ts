import { graphqlClient } from '@/backend/graphqlClient'
import { logError } from '@/utils/log'
import { createPagedList } from '@/utils/pagedList'
import { present } from '@/utils/present'
import { GetOrdersDocument, type GetOrdersQuery } from './GetOrders.generated'

export const PAGE_SIZE = 10

type Answer = NonNullable<GetOrdersQuery['orders']>
export type ListedOrder = NonNullable<NonNullable<Answer['orders']>[number]>

const page = (ochId: string, pageNumber: number) => ({
  query: GetOrdersDocument,
  variables: { ochId, pageSize: PAGE_SIZE, pageNumber },
})

/** Without a page: all of them. */
const forget = (args?: Record<string, unknown>) =>
  graphqlClient.cache.evict({ id: 'ROOT_QUERY', fieldName: 'orders', args })

/** Whether an order was placed since the list was read: that drops it from the cache. */
export const areOrdersOutdated = (ochId: string): boolean => !graphqlClient.readQuery(page(ochId, 0))

async function readPage(ochId: string, pageNumber: number, fetchPolicy?: 'network-only') {
  if (!ochId) return undefined
  try {
    const { data } = await graphqlClient.query({ ...page(ochId, pageNumber), fetchPolicy })
    const { orders, totalResults, hasLoadedAllOrders } = data?.orders ?? {}
    if (!data?.orders || (!orders && totalResults)) {
      // A page that is missing is no empty one, and the next try must not find it in the cache.
      forget(page(ochId, pageNumber).variables)
      return undefined
    }
    return {
      result: { readAt: Date.now() },
      items: present(orders),
      total: totalResults ?? 0,
      isLast: hasLoadedAllOrders ?? undefined,
    }
  } catch (failure) {
    logError({ scope: 'Orders', message: 'Orders did not load', error: failure })
    return undefined
  }
}

/** All that a shopper has ordered, newest first. Without the number that the retailer knows them by it fails. */
export function createOrderList(ochId: string) {
  const list = createPagedList({}, (_, pageNumber) => readPage(ochId, pageNumber))
  const refresh = () => {
    // Those that follow the new first one have changed as well.
    forget()
    return list.refresh()
  }
  /** What is known shows at once, but its parcels have moved on since. Without an answer it stays. */
  const renew = async () => {
    const answer = await readPage(ochId, 0, 'network-only')
    const latest = new Map(answer?.items.map((order) => [order.id, order]))
    const { items } = list.getState()
    list.update((order) => (order.id && latest.get(order.id)) || order)
    // One was placed elsewhere.
    if ([...latest.keys()].some((id) => !items.some((order) => order.id === id))) await refresh()
  }
  return {
    ...list,
    refresh,
    async load() {
      const isKnown = !areOrdersOutdated(ochId)
      await list.load()
      if (isKnown) await renew()
    },
  }
}

/** An order placed meanwhile moves all others on, so that a page begins with what ended the one before. */
export const withoutDoubles = (orders: ListedOrder[]): ListedOrder[] => [
  ...new Map(orders.map((order, place) => [order.id ?? place, order])).values(),
]
