import { DecisionKeys, flagsOfVariant, useVariant } from '@/analytics/experiments'

/** The first variant shows filled bubbles on a product page, the second outlined ones, and control none. */
export const usePdpSocialProof2Decision = () => flagsOfVariant(useVariant(DecisionKeys.PDP_SOCIAL_PROOF_2))
