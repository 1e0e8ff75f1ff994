import { createListeners } from '@/platform/store'

export type Page<Result, Item> = {
  /** The rest of the answer, apart from its items. */
  result: Result
  items: Item[]
  /** The number of items on all pages. Only the first page's value is used. */
  total: number
  /** Set this when the answer says whether it is the last page. Otherwise `total` decides. */
  isLast?: boolean
}

export type NextPageState = 'idle' | 'loading' | 'failed'

type PagedListState<Choice, Result, Item> = {
  choice: Choice
  /**
   * The first page's result. It is kept while another choice loads, so that the controls for the choice stay visible.
   */
  result?: Result
  /** The items of all pages loaded so far. */
  items: Item[]
  hasMore: boolean
  nextPage: NextPageState
  isLoading: boolean
  isRefreshing: boolean
  hasFailed: boolean
}

/**
 * Creates a list that loads one page at a time. An answer to a request from before the list was reloaded is dropped.
 * `ask` fetches a page, counted from 0, and resolves undefined when that fails. With `isFresh` it must not come from a
 * cache.
 */
export function createPagedList<Choice, Result, Item>(
  start: Choice,
  ask: (choice: Choice, page: number, isFresh: boolean) => Promise<Page<Result, Item> | undefined>,
) {
  let generation = 0
  let pages = 0
  let total = 0
  let readAt = 0
  let isRenewing = false
  // A list reports its end only once, so an end that is reached during a refresh has to be remembered.
  let isMoreWanted = false
  let state: PagedListState<Choice, Result, Item> = {
    choice: start,
    items: [],
    hasMore: false,
    nextPage: 'idle',
    isLoading: true,
    isRefreshing: false,
    hasFailed: false,
  }
  const listeners = createListeners()
  const set = (change: Partial<typeof state>) => {
    state = { ...state, ...change }
    listeners.notify()
  }

  /** Fetches a page, or returns undefined when the list was reloaded meanwhile. */
  async function current(page: number) {
    const startedIn = generation
    const answer = await ask(state.choice, page, state.isRefreshing)
    return startedIn === generation ? { answer } : undefined
  }

  function show({ result, items, isLast, ...page }: Page<Result, Item>) {
    pages = 1
    total = page.total
    readAt = Date.now()
    const hasMore = isLast === undefined ? items.length < total : !isLast
    set({ result, items, hasMore, isLoading: false, isRefreshing: false })
  }

  /** Loads the first page for the current choice. It also serves as the retry. */
  async function load() {
    generation++
    isMoreWanted = false
    set({ isLoading: true, isRefreshing: false, hasFailed: false, nextPage: 'idle' })
    const first = await current(0)
    if (first?.answer) show(first.answer)
    else if (first) set({ isLoading: false, hasFailed: true })
  }

  async function loadMore() {
    const { hasMore, nextPage, isLoading, isRefreshing, hasFailed } = state
    isMoreWanted = isRefreshing
    // After a failure the items still belong to the previous choice, so no page may be appended.
    if (!hasMore || nextPage === 'loading' || isLoading || isRefreshing || hasFailed) return
    set({ nextPage: 'loading' })
    const next = await current(pages)
    if (!next) return
    if (!next.answer) return set({ nextPage: 'failed' })
    pages++
    const { items, isLast = state.items.length + items.length >= total } = next.answer
    // An empty page ends the list, whatever `total` or `isLast` say.
    set({ items: [...state.items, ...items], hasMore: items.length > 0 && !isLast, nextPage: 'idle' })
  }

  /**
   * Fetches all loaded pages again, without showing it. The list keeps its length, and so the shopper's place in it. If a
   * page fails, the list stays as it is.
   */
  async function renew(): Promise<void> {
    if (isRenewing || state.isLoading || state.isRefreshing || state.hasFailed) return
    isRenewing = true
    const [startedIn, count] = [generation, pages]
    const fresh = await Promise.all(Array.from({ length: count }, (_, page) => ask(state.choice, page, true)))
    isRenewing = false
    const answers = fresh.filter((answer) => answer !== undefined)
    const [first, last] = [answers[0], answers.at(-1)]
    if (startedIn !== generation || answers.length < count || !first || !last) return
    // An old page would not fit: an item may have moved from it to another. So a page that came meanwhile is fetched again
    // with the others, and one that is on its way after them.
    if (pages !== count) return renew()
    const isMoreComing = state.nextPage === 'loading'
    generation++
    show({ ...first, items: answers.flatMap(({ items }) => items), isLast: last.isLast })
    pages = count
    if (!isMoreComing) return
    set({ nextPage: 'idle' })
    void loadMore()
  }

  return {
    getState: () => state,
    subscribe: listeners.subscribe,

    load,

    /** Changes part of the choice; the rest stays. */
    choose(change: Partial<Choice>) {
      state = { ...state, choice: { ...state.choice, ...change } }
      return load()
    },

    /**
     * Fetches the first page again and replaces all items. If that fails, it resolves false and the list stays as it
     * is.
     */
    async refresh(): Promise<boolean> {
      if (state.isLoading || state.isRefreshing) return true
      generation++
      set({ isRefreshing: true, nextPage: 'idle' })
      const first = await current(0)
      if (!first) return true
      if (first.answer) show(first.answer)
      else set({ isRefreshing: false })
      if (isMoreWanted) void loadMore()
      return Boolean(first.answer)
    },

    loadMore,

    /** When the list was read. It is 0 until then. */
    getReadAt: () => readAt,

    renew,

    /** Updates the loaded items with data that arrived some other way. */
    update(change: (item: Item) => Item) {
      set({ items: state.items.map(change) })
    },
  }
}

export type PagedList<Choice, Result, Item> = ReturnType<typeof createPagedList<Choice, Result, Item>>
