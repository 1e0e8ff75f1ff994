import { DecisionKeys, useVariant } from '@/analytics/experiments'

/** In which of two designs the product page shows bubbles, if at all. One of the three is true. */
export function usePdpSocialProof2Decision() {
  const variant = useVariant(DecisionKeys.PDP_SOCIAL_PROOF_2)
  return {
    variant1: variant === 'variation1',
    variant2: variant === 'variation2',
    control: variant === 'control',
  }
}
