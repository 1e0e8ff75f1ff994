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

/** Whether an order was placed since the list was read: that drops it from the cache. */
export const areOrdersOutdated = (ochId: string): boolean => !graphqlClient.readQuery(page(ochId, 0))

/**
 * Only a sound first page goes into the cache. So a failed read leaves what is known as it is, and no later page is
 * older than the first.
 */
async function fetchPage(ochId: string, pageNumber: number) {
  const { data } = await graphqlClient.query({ ...page(ochId, pageNumber), fetchPolicy: 'no-cache' })
  // A page that is missing is no empty one.
  if (!data?.orders || (!data.orders.orders && data.orders.totalResults)) return undefined
  if (pageNumber === 0) graphqlClient.writeQuery({ ...page(ochId, 0), data })
  return data
}

async function readPage(ochId: string, pageNumber: number, { isFresh }: { isFresh: boolean }) {
  if (!ochId) return undefined
  try {
    const known = isFresh ? null : graphqlClient.readQuery(page(ochId, pageNumber))
    const answer = (known ?? (await fetchPage(ochId, pageNumber)))?.orders
    if (!answer) return undefined
    const { orders, totalResults, hasLoadedAllOrders } = answer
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
  const isRefreshing = (): boolean => list.getState().isRefreshing
  const list = createPagedList({}, (_, pageNumber) =>
    readPage(ochId, pageNumber, { isFresh: isRefreshing() }),
  )
  /** What is known shows at once, but its parcels have moved on since. Without an answer it stays. */
  const renew = async () => {
    const answer = await readPage(ochId, 0, { isFresh: true })
    const latest = new Map(answer?.items.map((order) => [order.id, order]))
    const { items } = list.getState()
    list.update((order) => (order.id && latest.get(order.id)) || order)
    // One was placed elsewhere.
    if ([...latest.keys()].some((id) => !items.some((order) => order.id === id))) await list.refresh()
  }
  return {
    ...list,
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
