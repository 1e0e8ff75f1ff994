import { appsFlyer } from '@/platform/appsFlyer'
import { contentsquare } from '@/platform/contentsquare'
import { firebaseAnalytics } from '@/platform/firebaseAnalytics'
import { getAnalyticsEnabled, isProduction, isTesting } from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'
import { trackConversion } from './experiments'
import { updateScreenNameForOptimizely, type ScreenName } from './screenNames'

type Params = Record<string, unknown>

/** A promise that handles its own failure, so callers need not await or catch it. */
export interface HandledPromise extends Promise<void> {
  readonly handled?: true
}

const isAnalyticsOn = () => !isTesting() && getAnalyticsEnabled()

/** Makes a tracking function whose failure is logged and never disturbs what the shopper does. */
export const analyticsCall =
  <Args extends unknown[]>(track: (...args: Args) => unknown) =>
  (...args: Args): HandledPromise => {
    const sent = (async () => {
      try {
        await track(...args)
      } catch (error) {
        logSink.error('Failed analytics call', { message: (error as Error | undefined)?.message || '<none>' })
        throw error
      }
    })()
    sent.catch(() => undefined)
    return sent
  }

/** Sends a conversion event to the experiments client, even when analytics is switched off. */
export const trackForThirdParty = analyticsCall(trackConversion)

/** Sends a custom event. It rejects when the service refuses the event, so call it inside an `analyticsCall`. */
export async function trackEvent(eventName: string, params?: Params): Promise<void> {
  if (!isAnalyticsOn()) return
  trackForThirdParty(eventName)
  await firebaseAnalytics.logEvent(eventName, params)
}

export const trackViewScreen = analyticsCall(async (screenName: ScreenName) => {
  if (!isAnalyticsOn()) return
  trackForThirdParty(`View Screen - ${updateScreenNameForOptimizely(screenName)}`)
  await firebaseAnalytics.logScreenView({ screen_name: screenName })
})

/** Reports a screen view to the session-replay service. */
export const trackScreens = (screenName: string): void => contentsquare.screenView(screenName)

/** Sends events only in production, because attribution should count real shoppers only. */
export async function trackAppsFlyerEvent(eventName: string, values: Params = {}): Promise<void> {
  if (isProduction()) await appsFlyer.logEvent(String(eventName), values).catch(() => undefined)
}

export type Item = {
  itemIndex?: number | null
  itemId?: string | null
  itemName?: string | null
  itemBrand?: string | null
  itemVariant?: string | null
  price?: number | null
  quantity?: number | null
  itemCoupon?: string | null
  itemListId?: string | null
  itemListName?: string | null
}

/** Renames an item's fields to those that the analytics service expects. */
export const mapItemFields = (item: Item) => ({
  item_index: item.itemIndex,
  item_id: item.itemId,
  item_name: item.itemName,
  item_brand: item.itemBrand,
  item_variant: item.itemVariant,
  price: item.price,
  quantity: item.quantity,
  item_coupon: item.itemCoupon,
  item_list_id: item.itemListId,
  item_list_name: item.itemListName,
})
