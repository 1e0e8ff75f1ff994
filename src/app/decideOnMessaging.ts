/*
 * Enables messaging at once, then lets the Optimizely flag confirm or revoke that. If the client
 * is not ready or gives no decision, messaging stays enabled.
 */
import { DecisionKeys } from '@/analytics/decisionKeys'
import { isOn, isOptimizelyReady, optimizely } from '@/analytics/experiments'
import { whenQuiet } from '@/backend/whenQuiet'
import { messaging } from '@/platform/messaging'
import { logError } from '@/utils/log'

/** Messaging is on until an experiment says otherwise. */
export async function decideOnMessaging(createDeviceAlias: () => Promise<void>) {
  messaging.enable()
  await whenQuiet()
  try {
    if (!(await isOptimizelyReady())) return
    const decision = optimizely?.decide(DecisionKeys.ENABLE_BRAZE_SDK)
    if (!decision) return
    if (!isOn(DecisionKeys.ENABLE_BRAZE_SDK, decision)) return messaging.disable()
    messaging.enable()
    // The alias is awaited before the subscription, so if creating it fails, the failure is
    // logged, the subscription is skipped and messaging stays enabled.
    await createDeviceAlias()
    messaging.subscribeToInAppMessages()
  } catch (failure) {
    const error = (failure as Error).message
    logError({
      scope: 'Optimizely',
      message: 'Error getting decision from optimizely',
      error,
      meta: { errorMessage: error },
    })
  }
}
