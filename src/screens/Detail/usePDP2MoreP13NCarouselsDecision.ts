import { useDecision } from '@optimizely/react-sdk'
import { DecisionKeys, variantOf } from '@/analytics/experiments'

/** Which carousels of recommendations the product page ends with. */
export function usePDP2MoreP13NCarouselsDecision(): ReturnType<typeof variantOf> {
  const [decision] = useDecision(DecisionKeys.ENABLE_PDP_2_MORE_P13N_CAROUSELS)
  return variantOf(DecisionKeys.ENABLE_PDP_2_MORE_P13N_CAROUSELS, decision)
}
