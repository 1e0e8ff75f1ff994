import { graphqlClient } from '@/backend/graphqlClient'
import type { SearchInput } from '@/backend/generated'
import { logError } from '@/utils/log'
import { PAGE_SIZE } from '@/utils/pageSize'
import { present } from '@/utils/present'
import { SearchDocument, type SearchQuery } from './Search.generated'

type Answer = NonNullable<SearchQuery['searchResults']>
export type ListedProduct = NonNullable<NonNullable<Answer['products']>[number]>

export type ProductListState = {
  /** The first page's. It stays while another choice loads: the open filters go on showing it. */
  result?: Omit<Answer, 'products'>
  /** Those of all pages so far. */
  products: ListedProduct[]
  /** The first that an answer gave to the list. */
  name?: string | null
  /** As the shopper or the route has chosen them. */
  filters: SearchInput['filters']
  hasMore: boolean
  nextPage: 'idle' | 'loading' | 'failed'
  isLoading: boolean
  isRefreshing: boolean
  hasFailed: boolean
}

/** A page, counted from 1; nothing when it could not be had. */
async function ask(input: SearchInput, pageNumber: number) {
  try {
    const { data } = await graphqlClient.query({
      query: SearchDocument,
      variables: { input, pageNumber, pageSize: PAGE_SIZE },
      // Not "no-cache": a product that was looked at before would open with its old price.
      fetchPolicy: 'network-only',
    })
    const { products, ...result } = data?.searchResults ?? ({} as Answer)
    return { result, products: present(products) }
  } catch (failure) {
    logError({ scope: 'Listing', message: 'Products did not load', error: String(failure) })
    return undefined
  }
}

/**
 * The products of one open listing, which no other listing touches. They come page by page, one at a time, and an answer
 * that was asked for before the list began anew never gets into it.
 */
export function createProductList(start: SearchInput) {
  let input = start
  let beginnings = 0
  let state: ProductListState = {
    products: [],
    filters: start.filters,
    hasMore: false,
    nextPage: 'idle',
    isLoading: true,
    isRefreshing: false,
    hasFailed: false,
  }
  const listeners = new Set<() => void>()
  const set = (change: Partial<ProductListState>) => {
    state = { ...state, ...change }
    listeners.forEach((listener) => listener())
  }

  /** Gets a page, or nothing when the list has begun anew meanwhile. */
  async function current(pageNumber: number) {
    const beginning = beginnings
    const page = await ask(input, pageNumber)
    return beginning === beginnings ? { page } : undefined
  }

  const show = ({ result, products }: NonNullable<Awaited<ReturnType<typeof ask>>>) =>
    set({
      result,
      products,
      name: state.name || result.name,
      hasMore: products.length < (result.totalProducts ?? 0),
      isLoading: false,
      isRefreshing: false,
    })

  /** Asks for the first page of what is chosen, also as another try. */
  async function load() {
    beginnings++
    set({
      filters: input.filters,
      isLoading: true,
      isRefreshing: false,
      hasFailed: false,
      nextPage: 'idle',
    })
    const answer = await current(1)
    if (answer?.page) show(answer.page)
    else if (answer) set({ isLoading: false, hasFailed: true })
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },

    load,

    choose(change: Pick<SearchInput, 'filters' | 'sortBy'>) {
      input = { ...input, ...change }
      return load()
    },

    /** The first page once more, in place of all there is. Gives false when it could not be had: then all stays. */
    async refresh(): Promise<boolean> {
      if (state.isLoading || state.isRefreshing) return true
      beginnings++
      set({ isRefreshing: true, nextPage: 'idle' })
      const answer = await current(1)
      if (answer?.page) show(answer.page)
      else if (answer) set({ isRefreshing: false })
      return !answer || Boolean(answer.page)
    },

    async loadMore() {
      const { products, hasMore, nextPage, isLoading, isRefreshing } = state
      if (!hasMore || nextPage === 'loading' || isLoading || isRefreshing) return
      set({ nextPage: 'loading' })
      const answer = await current(Math.ceil(products.length / PAGE_SIZE) + 1)
      if (!answer) return
      if (!answer.page) return set({ nextPage: 'failed' })
      const merged = [...products, ...answer.page.products]
      set({
        products: merged,
        // Whatever the total says, an empty page ends the list.
        hasMore: merged.length > products.length && merged.length < (state.result?.totalProducts ?? 0),
        nextPage: 'idle',
      })
    },
  }
}
