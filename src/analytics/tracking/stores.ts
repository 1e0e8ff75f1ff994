import { AnalyticEvents } from '../events'
import { analyticsCall, mapItemFields, trackEvent, type Item } from '../track'

export const trackLocationSearch = analyticsCall((query: string, results: number) =>
  trackEvent(AnalyticEvents.STORE_LOCATION_SEARCH, { query, results }),
)
export const trackTapCall = analyticsCall(() => trackEvent(AnalyticEvents.STORE_TAP_CALL))
export const trackTapGetDirections = analyticsCall(() => trackEvent(AnalyticEvents.STORE_TAP_GET_DIRECTIONS))

// Find in store

type Store = { storeId: string; storeName: string; storeAddress: string }

const withStore = ({ storeId, storeName, storeAddress, ...item }: Item & Store) => ({
  ...mapItemFields(item),
  storeId,
  storeName,
  storeAddress,
})

export const trackFindInStore = analyticsCall((item: Item) =>
  trackEvent(AnalyticEvents.FIND_IN_STORE, mapItemFields(item)),
)
export const trackChangeStore = analyticsCall((item: Item & Store) =>
  trackEvent(AnalyticEvents.FIND_IN_STORE_CHANGE_STORE, withStore(item)),
)
export const trackSelectStore = analyticsCall((item: Item & Store) =>
  trackEvent(AnalyticEvents.FIND_IN_STORE_SELECT_STORE, withStore(item)),
)
export const trackInStockInStoreToday = analyticsCall(({ enabled, ...item }: Item & { enabled: boolean }) =>
  trackEvent(AnalyticEvents.FIND_IN_STORE_IN_STOCK_TODAY, { ...mapItemFields(item), enabled }),
)
