import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { FindInStoreButton, type FindInStoreButtonProps } from './FindInStoreButton'

export const FindInStoreWidgetExperiment = (props: FindInStoreButtonProps) =>
  useFeatureEnabled(DecisionKeys.FIND_IN_STORE) && <FindInStoreButton {...props} />
