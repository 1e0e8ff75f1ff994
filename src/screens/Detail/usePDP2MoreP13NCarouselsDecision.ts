import { DecisionKeys, useVariant, type Variant } from '@/analytics/experiments'

/** Which carousels of recommendations the product page ends with. */
export const usePDP2MoreP13NCarouselsDecision = (): Variant =>
  useVariant(DecisionKeys.ENABLE_PDP_2_MORE_P13N_CAROUSELS)
