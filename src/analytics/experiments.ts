import {
  createInstance,
  OptimizelyContext,
  useDecision,
  type OptimizelyDecision,
  type ReactSDKClient,
} from '@optimizely/react-sdk'
import { use, useCallback, useSyncExternalStore } from 'react'
import { createListeners } from '@/platform/store'
import {
  getOptimizelyDatafileUrl,
  getOptimizelyEventsUrl,
  getOptimizelyKey,
} from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'
import { DecisionKeys, DecisionVariationKeys, type DecisionKey } from './decisionKeys'

export { DecisionKeys }

type Decision = Pick<OptimizelyDecision, 'variationKey' | 'enabled'>

/**
 * The one experiments client. It is null until start-up has created it, so read it at each use and skip the step if it
 * is missing. A first start that is tried again replaces it.
 */
export let optimizely: ReactSDKClient | null = null

const replacements = createListeners()
export const useOptimizely = (): ReactSDKClient | null =>
  useSyncExternalStore(replacements.subscribe, () => optimizely)

const errorHandler = {
  handleError(error: Error) {
    console.log('[OPTIMIZELY] - ERROR')
    console.log(`Error Message: ${error.message}`)
    console.log(`Error Stack: ${error.stack}`)
    logSink.error(error.message, { stack: error.stack ?? '<No stack>' })
  },
}

/** Sends the client's event batches to an address of our own instead of the service's. */
const dispatcherTo = (url: string) => ({
  dispatchEvent({ params }: { params: unknown }, done: (answer: { statusCode: number }) => void) {
    fetch(url, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(params),
    }).then(
      (answer) => {
        done({ statusCode: answer.status })
        return answer.text().catch(() => undefined) // the browser never frees a response that is not read
      },
      () => done({ statusCode: 0 }), // the client stops sending unless `done` is called
    )
  },
})

export function initOptimizely(): ReactSDKClient {
  const sdkKey = getOptimizelyKey()
  const urlTemplate = getOptimizelyDatafileUrl()
  const eventsUrl = getOptimizelyEventsUrl()
  const client = createInstance({
    sdkKey,
    eventBatchSize: 10,
    eventFlushInterval: 1000,
    // Phones keep so many batches that could not be sent, and read them all with each further event. If a content blocker stops
    // the service, they would pile up until Android can no longer read them, and the client would hang.
    eventMaxQueueSize: 20,
    datafileOptions: {
      autoUpdate: true,
      ...(urlTemplate && { urlTemplate }),
      // A flag that is switched in the sandbox shows after five seconds. Otherwise the service's default applies: minutes.
      ...(sdkKey === 'sandbox' && { updateInterval: 5000 }),
    },
    logLevel: 'error',
    errorHandler,
    ...(eventsUrl ? { eventDispatcher: dispatcherTo(eventsUrl) } : {}),
  })
  // Once the client is ready, a flag's decision is available at once. Without this override every component would read
  // its flag again after the first render, and render a second time.
  client.getIsUsingSdkKey = () => !client.isReady()
  optimizely = client
  replacements.notify()
  return client
}

/**
 * Resolves whether the client is ready. An empty answer counts as not ready, and so does a timeout (in milliseconds).
 */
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
 * Records a conversion event of any name for the current user. It waits until the client has its data file, because the
 * client would drop events that come earlier.
 */
export async function trackConversion(eventName: string, tags?: { revenue: number }): Promise<void> {
  // Tracking is slow, so the app first gets to respond to the press that caused the event.
  await new Promise((later) => setTimeout(later, 0))
  if (optimizely?.isReady() || (await isOptimizelyReady())) optimizely?.track(eventName, tags)
}

const isVariation = (key: DecisionKey, decision: Decision, variation: keyof typeof DecisionVariationKeys) =>
  decision.variationKey === key + DecisionVariationKeys[variation]

/** Returns whether the flag's "on" variation was chosen. The decision's own `enabled` is ignored. */
export const isOn = (key: DecisionKey, decision: Decision): boolean =>
  isVariation(key, decision, 'VARIATION_ENABLED')

export type Variant = 'variation1' | 'variation2' | 'control'

/** Returns which of the two variants was chosen. Anything else, including a missing decision, counts as control. */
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
const FLAGS_TIMEOUT = 3000

/**
 * Returns a function that reads the flag when it is called, for use after an `await`. The value from the render in
 * which the shopper pressed may be from before the flags had loaded.
 */
export function useFeatureCheck(key: DecisionKey): () => Promise<boolean> {
  const { optimizely: client } = use(OptimizelyContext)
  // This is memoised by hand because the sign-in flows are rebuilt when it changes, and effects depend on those.
  return useCallback(async () => {
    if (!client) return false
    if (!client.getOptimizelyConfig()) await client.onReady({ timeout: FLAGS_TIMEOUT })
    return isOn(key, client.decide(key))
  }, [client, key])
}

/** This flag goes by the decision's own `enabled`, not by its variation. */
export const useComposerEnabled = (): boolean => useDecision(DecisionKeys.COMPOSER_ENABLED)[0].enabled

/** This is the only flag that updates while the app runs: its tab can appear and disappear. */
export function useLeaflineTabEnabled(): { isLeaflineTabEnabled: boolean } {
  const [decision] = useDecision(DecisionKeys.LEAFLINE_TAB_ENABLED, { autoUpdate: true })
  return { isLeaflineTabEnabled: isOn(DecisionKeys.LEAFLINE_TAB_ENABLED, decision) }
}

/** Returns whether shoppers may be identified to the customer-messaging service. */
export const useBrazeEnabled = (): { isBrazeEnabled: boolean } => ({
  isBrazeEnabled: useFeatureEnabled(DecisionKeys.ENABLE_BRAZE_SDK),
})

/** Gives the client the shopper's country, so that later decisions can depend on it. */
export function setOptimizelyCountry(countryCode: string): void {
  const user = optimizely?.user
  if (user?.attributes && user.attributes.country !== countryCode) {
    optimizely
      ?.setUser({ ...user, attributes: { ...user.attributes, country: countryCode } })
      .catch(errorHandler.handleError)
  }
}
