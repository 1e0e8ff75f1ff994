import { useDecision } from '@optimizely/react-sdk'
import { DecisionKeys, variantOf } from '@/analytics/experiments'

type Variant = ReturnType<typeof variantOf>

/** Whether the basket has a low carousel after its lines, or after the donation. */
export function useEnableBasketUpsellCarouselCompact(): Variant {
  const [decision] = useDecision(DecisionKeys.ENABLE_BASKET_UPSELL_CAROUSEL_COMPACT)
  return variantOf(DecisionKeys.ENABLE_BASKET_UPSELL_CAROUSEL_COMPACT, decision)
}

/** Whether the totals stand below the lines, alone or with the codes and cards. */
export function useMoveTotalsToBottomDecision(): Variant {
  const [decision] = useDecision(DecisionKeys.BASKET_MOVE_TOTALS_TO_BOTTOM)
  return variantOf(DecisionKeys.BASKET_MOVE_TOTALS_TO_BOTTOM, decision)
}

/** Unlike other flags it counts as on in any variation that is enabled. */
export const useBasketRecommendationsEnabled = (): boolean =>
  useDecision(DecisionKeys.BASKET_RECOMMENDATIONS_ENABLED)[0].enabled
