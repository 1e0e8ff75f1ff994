import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { FindInStoreButton, type FindInStoreButtonProps } from './FindInStoreButton'

const useFindInStoreDecision = () => ({ isFindInStoreEnabled: useFeatureEnabled(DecisionKeys.FIND_IN_STORE) })

export function FindInStoreWidgetExperiment(props: FindInStoreButtonProps) {
  const { isFindInStoreEnabled } = useFindInStoreDecision()
  return isFindInStoreEnabled && <FindInStoreButton {...props} />
}
