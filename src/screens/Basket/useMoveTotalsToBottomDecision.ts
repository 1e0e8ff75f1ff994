import { DecisionKeys, flagsOfVariant, useVariant } from '@/analytics/experiments'

/** The first variant moves the totals below the lines; the second moves the order summary there too. */
export const useMoveTotalsToBottomDecision = () =>
  flagsOfVariant(useVariant(DecisionKeys.BASKET_MOVE_TOTALS_TO_BOTTOM))
