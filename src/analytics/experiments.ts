import {
  createInstance,
  OptimizelyContext,
  useDecision,
  type OptimizelyDecision,
  type ReactSDKClient,
} from '@optimizely/react-sdk'
import { use, useCallback } from 'react'
import {
  getOptimizelyDatafileUrl,
  getOptimizelyEventsUrl,
  getOptimizelyKey,
} from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'
import { DecisionKeys, DecisionVariationKeys, type DecisionKey } from './decisionKeys'

export { DecisionKeys }

type Decision = Pick<OptimizelyDecision, 'variationKey' | 'enabled'>

/** The process-wide client. Empty until the start has made it: take it at each use, and skip the step without it. */
export let optimizely: ReactSDKClient | null = null

const errorHandler = {
  handleError(error: Error) {
    console.log('[OPTIMIZELY] - ERROR')
    console.log(`Error Message: ${error.message}`)
    console.log(`Error Stack: ${error.stack}`)
    logSink.error(error.message, { stack: error.stack ?? '<No stack>' })
  },
}

/** Sends the client's batches to an address of our own in place of the service's. */
const dispatcherTo = (url: string) => ({
  dispatchEvent({ params }: { params: unknown }, done: (answer: { statusCode: number }) => void) {
    fetch(url, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(params),
    }).then(
      ({ status }) => done({ statusCode: status }),
      () => done({ statusCode: 0 }), // without an answer the client would send nothing any more
    )
  },
})

export function initOptimizely(): ReactSDKClient {
  const urlTemplate = getOptimizelyDatafileUrl()
  const eventsUrl = getOptimizelyEventsUrl()
  const client = createInstance({
    sdkKey: getOptimizelyKey(),
    eventBatchSize: 10,
    eventFlushInterval: 1000,
    // Five seconds only where the file comes from next door; the service's own interval is minutes.
    datafileOptions: urlTemplate
      ? { autoUpdate: true, urlTemplate, updateInterval: 5000 }
      : { autoUpdate: true },
    logLevel: 'error',
    errorHandler,
    ...(eventsUrl ? { eventDispatcher: dispatcherTo(eventsUrl) } : {}),
  })
  // Whoever asks for a flag has the answer at once when the client is ready. Left as it is, this would have each of them
  // ask a second time after the first drawing, and be drawn anew.
  client.getIsUsingSdkKey = () => !client.isReady()
  optimizely = client
  return client
}

/** Nothing in place of an answer counts as not ready; so does none within the time given, in milliseconds. */
export async function isOptimizelyReady(timeout?: number): Promise<boolean | undefined> {
  try {
    const result: { success: boolean } | undefined = await optimizely?.onReady({ timeout })
    return result?.success ?? false
  } catch (failure) {
    logSink.error((failure as Error).message)
    return undefined
  }
}

/**
 * Records a conversion of the current user, an event of any name. The first ones happen before the client has its data;
 * it would drop them.
 */
export async function trackConversion(eventName: string, tags?: { revenue: number }): Promise<void> {
  // The client takes its time: first the press is answered that this is about.
  await new Promise((later) => setTimeout(later, 0))
  if (optimizely?.isReady() || (await isOptimizelyReady())) optimizely?.track(eventName, tags)
}

const isVariation = (key: DecisionKey, decision: Decision, variation: keyof typeof DecisionVariationKeys) =>
  decision.variationKey === key + DecisionVariationKeys[variation]

/** On or off. The decision's own "enabled" plays no part. */
export const isOn = (key: DecisionKey, decision: Decision): boolean =>
  isVariation(key, decision, 'VARIATION_ENABLED')

export type Variant = 'variation1' | 'variation2' | 'control'

/** Which of two variants; everything else, no decision included, is control. */
export const variantOf = (key: DecisionKey, decision: Decision): Variant =>
  isVariation(key, decision, 'VARIATION_1_ENABLED')
    ? 'variation1'
    : isVariation(key, decision, 'VARIATION_2_ENABLED')
      ? 'variation2'
      : 'control'

export const useFeatureEnabled = (key: DecisionKey): boolean => isOn(key, useDecision(key)[0])
export const useVariant = (key: DecisionKey): Variant => variantOf(key, useDecision(key)[0])

/** Exactly one of the three is true. */
export type VariantFlags = { variant1: boolean; variant2: boolean; control: boolean }

export const flagsOfVariant = (variant: Variant): VariantFlags => ({
  variant1: variant === 'variation1',
  variant2: variant === 'variation2',
  control: variant === 'control',
})

/** How long a step that needs a flag waits for the first flags, in milliseconds. */
const PATIENCE = 3000

/**
 * For a step after an answer: whether the flag is on by then. What was drawn when the shopper pressed may be older than the
 * first flags.
 */
export function useFeatureCheck(key: DecisionKey): () => Promise<boolean> {
  const { optimizely: client } = use(OptimizelyContext)
  // By hand: the flows of the sign-in are made anew with it, and effects list those as dependencies.
  return useCallback(async () => {
    if (!client) return false
    if (!client.getOptimizelyConfig()) await client.onReady({ timeout: PATIENCE })
    return isOn(key, client.decide(key))
  }, [client, key])
}

/** Counts by the decision's own "enabled", and not by its variation. */
export const useComposerEnabled = (): boolean => useDecision(DecisionKeys.COMPOSER_ENABLED)[0].enabled

/** The one flag that is followed while the app runs: its tab comes and goes. */
export function useLeaflineTabEnabled(): { isLeaflineTabEnabled: boolean } {
  const [decision] = useDecision(DecisionKeys.LEAFLINE_TAB_ENABLED, { autoUpdate: true })
  return { isLeaflineTabEnabled: isOn(DecisionKeys.LEAFLINE_TAB_ENABLED, decision) }
}

/** Whether the customer-messaging service may know the shoppers. */
export const useBrazeEnabled = (): { isBrazeEnabled: boolean } => ({
  isBrazeEnabled: useFeatureEnabled(DecisionKeys.ENABLE_BRAZE_SDK),
})

/** Decisions may depend on the country from now on. */
export function setOptimizelyCountry(countryCode: string): void {
  const user = optimizely?.user
  if (user?.attributes && user.attributes.country !== countryCode) {
    optimizely
      ?.setUser({ ...user, attributes: { ...user.attributes, country: countryCode } })
      .catch(errorHandler.handleError)
  }
}
