export type Page<Result, Item> = {
  /** What the answer says besides its items. */
  result: Result
  items: Item[]
  /** Of all pages; the first page's counts. */
  total: number
  /** Where the answer says so itself. Otherwise the total tells. */
  isLast?: boolean
}

export type NextPageState = 'idle' | 'loading' | 'failed'

type PagedListState<Choice, Result, Item> = {
  choice: Choice
  /** The first page's. It stays while another choice loads: what offers the choice goes on showing it. */
  result?: Result
  /** Those of all pages so far. */
  items: Item[]
  hasMore: boolean
  nextPage: NextPageState
  isLoading: boolean
  isRefreshing: boolean
  hasFailed: boolean
}

/**
 * A list that one screen shows. It comes page by page, one at a time, and an answer that was asked for before the list
 * began anew never gets into it. `ask` gets a page, counted from 0, or nothing when it could not be had.
 */
export function createPagedList<Choice, Result, Item>(
  start: Choice,
  ask: (choice: Choice, page: number) => Promise<Page<Result, Item> | undefined>,
) {
  let beginnings = 0
  let pages = 0
  let total = 0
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
  const listeners = new Set<() => void>()
  const set = (change: Partial<typeof state>) => {
    state = { ...state, ...change }
    listeners.forEach((listener) => listener())
  }

  /** Gets a page, or nothing when the list has begun anew meanwhile. */
  async function current(page: number) {
    const beginning = beginnings
    const answer = await ask(state.choice, page)
    return beginning === beginnings ? { answer } : undefined
  }

  function show({ result, items, isLast, ...page }: Page<Result, Item>) {
    pages = 1
    total = page.total
    const hasMore = isLast === undefined ? items.length < total : !isLast
    set({ result, items, hasMore, isLoading: false, isRefreshing: false })
  }

  /** Asks for the first page of what is chosen, also as another try. */
  async function load() {
    beginnings++
    isMoreWanted = false
    set({ isLoading: true, isRefreshing: false, hasFailed: false, nextPage: 'idle' })
    const first = await current(0)
    if (first?.answer) show(first.answer)
    else if (first) set({ isLoading: false, hasFailed: true })
  }

  async function loadMore() {
    const { hasMore, nextPage, isLoading, isRefreshing, hasFailed } = state
    isMoreWanted = isRefreshing
    // After a failure the list is still that of the choice before.
    if (!hasMore || nextPage === 'loading' || isLoading || isRefreshing || hasFailed) return
    set({ nextPage: 'loading' })
    const next = await current(pages)
    if (!next) return
    if (!next.answer) return set({ nextPage: 'failed' })
    pages++
    const { items, isLast = state.items.length + items.length >= total } = next.answer
    // Whatever else is said, an empty page ends the list.
    set({ items: [...state.items, ...items], hasMore: items.length > 0 && !isLast, nextPage: 'idle' })
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },

    load,

    /** Changes part of the choice; the rest stays. */
    choose(change: Partial<Choice>) {
      state = { ...state, choice: { ...state.choice, ...change } }
      return load()
    },

    /** The first page once more, in place of all there is. Gives false when it could not be had: then all stays. */
    async refresh(): Promise<boolean> {
      if (state.isLoading || state.isRefreshing) return true
      beginnings++
      set({ isRefreshing: true, nextPage: 'idle' })
      const first = await current(0)
      if (!first) return true
      if (first.answer) show(first.answer)
      else set({ isRefreshing: false })
      if (isMoreWanted) void loadMore()
      return Boolean(first.answer)
    },

    loadMore,

    /** Takes over what has become known of an item in another way. */
    update(change: (item: Item) => Item) {
      set({ items: state.items.map(change) })
    },
  }
}

export type PagedList<Choice, Result, Item> = ReturnType<typeof createPagedList<Choice, Result, Item>>
