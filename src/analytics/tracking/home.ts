import { AnalyticEvents } from '../events'
import { analyticsCall, trackEvent } from '../track'

export const trackTapArticleSlide = analyticsCall(
  (slideName: string, index: number, slideText?: string | null) =>
    trackEvent(AnalyticEvents.HOME_TAP_ARTICLE_SLIDE, {
      slide_name: slideName,
      index,
      slide_text: slideText ?? null,
    }),
)
/** Tracks the home pages' category cards. browse.ts has a function of the same name for those of the shop. */
export const trackTapCategoryCard = analyticsCall((categoryName: string, index: number) =>
  trackEvent(AnalyticEvents.HOME_TAP_CATEGORY_CARD, { category_name: categoryName, index }),
)
export const trackTapPromotionalBanner = analyticsCall((promotionName: string) =>
  trackEvent(AnalyticEvents.HOME_TAP_PROMOTIONAL_BANNER, { promotion_name: promotionName }),
)
export const trackTapAppExclusive = analyticsCall((link: string, index: number, slideTitle?: string | null) =>
  trackEvent(AnalyticEvents.HOME_TAP_APP_EXCLUSIVE, { index, link, slide_title: slideTitle ?? null }),
)
