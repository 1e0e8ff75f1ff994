import { DecisionKeys, flagsOfVariant, useVariant } from '@/analytics/experiments'

/** The first variant shows the compact carousel right after the lines, the second after the donation. */
export const useEnableBasketUpsellCarouselCompact = () =>
  flagsOfVariant(useVariant(DecisionKeys.ENABLE_BASKET_UPSELL_CAROUSEL_COMPACT))
