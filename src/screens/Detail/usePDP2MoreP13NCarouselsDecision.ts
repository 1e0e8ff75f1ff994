import { DecisionKeys, useVariant } from '@/analytics/experiments'

/** Chooses the carousels of recommendations on a product page. */
export const usePDP2MoreP13NCarouselsDecision = () =>
  useVariant(DecisionKeys.ENABLE_PDP_2_MORE_P13N_CAROUSELS)
