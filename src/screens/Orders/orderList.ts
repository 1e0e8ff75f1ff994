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

/** Whether an order was placed since the list was read. Placing an order evicts the list from the cache. */
export const areOrdersOutdated = (ochId: string): boolean => !graphqlClient.readQuery(page(ochId, 0))

/**
 * Only a valid first page is cached. So a failed read leaves the cache as it is, and no later page is older than the
 * first.
 */
async function fetchPage(ochId: string, pageNumber: number) {
  const { data } = await graphqlClient.query({ ...page(ochId, pageNumber), fetchPolicy: 'no-cache' })
  // A missing page is a failure, not an empty page.
  if (!data?.orders || (!data.orders.orders && data.orders.totalResults)) return undefined
  if (pageNumber === 0) graphqlClient.writeQuery({ ...page(ochId, 0), data })
  return data
}

async function readPage(ochId: string, pageNumber: number, isFresh: boolean) {
  if (!ochId) return undefined
  try {
    const known = isFresh ? null : graphqlClient.readQuery(page(ochId, pageNumber))
    const answer = (known ?? (await fetchPage(ochId, pageNumber)))?.orders
    if (!answer) return undefined
    const { orders, totalResults, hasLoadedAllOrders } = answer
    return {
      result: {},
      items: present(orders),
      total: totalResults ?? 0,
      isLast: hasLoadedAllOrders ?? undefined,
    }
  } catch (failure) {
    logError({ scope: 'Orders', message: 'Orders did not load', error: failure })
    return undefined
  }
}

/** Creates the list of a shopper's orders, newest first. It fails without an `ochId`. */
export function createOrderList(ochId: string) {
  const list = createPagedList(
    {},
    (_, pageNumber, isFresh) => readPage(ochId, pageNumber, isFresh),
    // A new order belongs at the top.
    (fresh) => fresh,
  )
  return {
    ...list,
    /** Cached orders show at once, but their status may have changed, so they are fetched again. */
    async load() {
      const isKnown = !areOrdersOutdated(ochId)
      await list.load()
      if (isKnown) await list.renew()
    },
  }
}

/**
 * Removes duplicates. An order placed between two reads shifts the rest, so a page can repeat the end of the previous
 * one.
 */
export const withoutDoubles = (orders: ListedOrder[]): ListedOrder[] => [
  ...new Map(orders.map((order, place) => [order.id ?? place, order])).values(),
]
