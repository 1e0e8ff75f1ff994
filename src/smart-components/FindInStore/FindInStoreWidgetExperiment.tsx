/*
 * Mounts `FindInStoreButton` only while the feature is enabled, so its store query does not run
 * otherwise.
 */
import { FindInStoreButton, type FindInStoreButtonProps } from './FindInStoreButton'
import { useFindInStoreDecision } from './useFindInStoreDecision'

export const FindInStoreWidgetExperiment = (props: FindInStoreButtonProps) =>
  useFindInStoreDecision().isFindInStoreEnabled && <FindInStoreButton {...props} />
