import { createListeners } from '@/platform/store'

export type Listed = { id?: string | null }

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

/** Whether a list of `count` items ends with this page. An empty page ends it, whatever the rest of the answer says. */
const isEnd = ({ items, isLast }: Page<unknown, unknown>, count: number, total: number) =>
  !items.length || (isLast ?? count >= total)

/**
 * Puts renewed items where the shopper has seen them, so that none slides away under the finger. The rest fills the gaps
 * that are left by items that are gone.
 */
function inTheirPlaces<Item extends Listed>(fresh: Item[], shown: Item[]): Item[] {
  const rest = [...fresh]
  const take = ({ id }: Item) => {
    const place = rest.findIndex((item) => item.id === id)
    return place < 0 ? undefined : rest.splice(place, 1)[0]
  }
  const kept = shown.slice(0, fresh.length).map(take)
  return [...kept.flatMap((item) => item ?? rest.splice(0, 1)), ...rest]
}

/**
 * Creates a list that loads one page at a time. An answer to a request from before the list was reloaded is dropped.
 * `ask` fetches a page, counted from 0, and resolves undefined when that fails. With `isFresh` it must not come from a
 * cache. `arrange` decides on the order when the items that are shown are renewed.
 */
export function createPagedList<Choice, Result, Item extends Listed>(
  start: Choice,
  ask: (choice: Choice, page: number, isFresh: boolean) => Promise<Page<Result, Item> | undefined>,
  arrange: (fresh: Item[], shown: Item[]) => Item[] = inTheirPlaces,
) {
  let generation = 0
  let pages = 0
  let total = 0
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

  function show(first: Page<Result, Item>, items = first.items, last = first) {
    pages = 1
    total = first.total
    const hasMore = !isEnd(last, items.length, total)
    set({ result: first.result, items, hasMore, isLoading: false, isRefreshing: false, hasFailed: false })
  }

  /** Loads the first page for the current choice. It also serves as the retry. */
  async function load() {
    generation++
    pages = 1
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
    const items = [...state.items, ...next.answer.items]
    set({ items, hasMore: !isEnd(next.answer, items.length, total), nextPage: 'idle' })
  }

  /**
   * Fetches all loaded pages again, or the first one if that has failed, without showing it. The list keeps its length,
   * and so the shopper's place in it. If a page fails, the list stays as it is.
   */
  async function renew(): Promise<void> {
    if (isRenewing || state.isLoading || state.isRefreshing) return
    isRenewing = true
    const [startedIn, count] = [generation, pages]
    const fresh = await Promise.all(Array.from({ length: count }, (_, page) => ask(state.choice, page, true)))
    isRenewing = false
    const [first] = fresh
    if (startedIn !== generation || !first) return
    // An old page would not fit: an item may have moved from it to another. So a page that came meanwhile is fetched again
    // with the others, and one that is on its way or has failed after them.
    if (pages !== count) return renew()
    let [last, items, read] = [first, first.items, 1]
    // A list that has become shorter no longer has its last pages.
    while (read < count && !isEnd(last, items.length, first.total)) {
      const next = fresh[read++]
      if (!next) return
      last = next
      items = [...items, ...next.items]
    }
    generation++
    const isNextAwaited = state.nextPage !== 'idle'
    // After a failure the items still belong to the previous choice.
    show(first, arrange(items, state.hasFailed ? [] : state.items), last)
    pages = read
    if (!isNextAwaited) return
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

    renew,

    /** Updates the loaded items with data that arrived some other way. */
    update(change: (item: Item) => Item) {
      set({ items: state.items.map(change) })
    },
  }
}

export type PagedList<Choice, Result, Item extends Listed> = ReturnType<
  typeof createPagedList<Choice, Result, Item>
>
