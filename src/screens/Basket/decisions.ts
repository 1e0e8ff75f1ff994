import { useDecision } from '@optimizely/react-sdk'
import { DecisionKeys, useVariant, type Variant } from '@/analytics/experiments'

/** Whether the basket has a low carousel after its lines, or after the donation. */
export const useEnableBasketUpsellCarouselCompact = (): Variant =>
  useVariant(DecisionKeys.ENABLE_BASKET_UPSELL_CAROUSEL_COMPACT)

/** Whether the totals stand below the lines, alone or with the codes and cards. */
export const useMoveTotalsToBottomDecision = (): Variant =>
  useVariant(DecisionKeys.BASKET_MOVE_TOTALS_TO_BOTTOM)

/** Unlike most flags it counts as on in any variation that is enabled. */
export const useBasketRecommendationsEnabled = (): boolean =>
  useDecision(DecisionKeys.BASKET_RECOMMENDATIONS_ENABLED)[0].enabled
