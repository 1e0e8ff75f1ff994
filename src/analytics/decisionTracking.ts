import { enums, type ListenerPayload, type ReactSDKClient } from '@optimizely/react-sdk'
import { useEffect } from 'react'
import { get, remove, save } from '@/platform/asyncStore'
import { contentsquare } from '@/platform/contentsquare'
import { firebaseAnalytics } from '@/platform/firebaseAnalytics'
import { parseTexts } from '@/utils/storedTexts'
import { AnalyticEvents } from './events'
import { analyticsCall } from './track'

// Each flag's decision is reported only once until the app goes to the background, because screens read their flags on
// every render.

/** The storage key for the list of flags that have already been reported. */
export const OPTIMIZELY_EVENTS = 'optimizely-decision-event-keys'

export const getDecisionEventKeys = async (): Promise<string[]> =>
  parseTexts(await get(OPTIMIZELY_EVENTS).catch(() => null))

let latestWrite: Promise<void> = Promise.resolve()
/** Queues the writes, because two that read the same list would lose each other's key. */
const inTurn = (write: () => Promise<void>) => (latestWrite = latestWrite.then(write).catch(() => undefined))

export const saveDecisionEventKey = (flagKey: string): Promise<void> =>
  inTurn(async () => {
    const keys = parseTexts(await get(OPTIMIZELY_EVENTS))
    if (!keys.includes(flagKey)) await save(OPTIMIZELY_EVENTS, JSON.stringify([...keys, flagKey]))
  })

export const removeDecisionEventKeys = (): Promise<void> => inTurn(() => remove(OPTIMIZELY_EVENTS))

type Decision = { flagKey: string; ruleKey: string; enabled: boolean; variationKey?: string | null }

/** Holds the flags whose report is in progress. */
const reporting = new Set<string>()

async function report({ flagKey, ruleKey, enabled, variationKey }: Decision) {
  if ((await getDecisionEventKeys()).includes(flagKey)) return
  await firebaseAnalytics.logEvent(AnalyticEvents.OPTIMIZELY_DECISION, {
    flagKey,
    ruleKey,
    enabled,
    variationKey,
  })
  if (variationKey) contentsquare.sendDynamicVar(flagKey, variationKey)
  await saveDecisionEventKey(flagKey)
}

export const trackOptimizelyDecision = analyticsCall(async (decision: Decision) => {
  if (reporting.has(decision.flagKey)) return
  reporting.add(decision.flagKey)
  await report(decision).finally(() => reporting.delete(decision.flagKey))
})

type Notification = ListenerPayload & { type: string; decisionInfo: Decision }

/** Returns the function that unsubscribes. */
function listen(client: ReactSDKClient, hear: (decision: Decision) => void): () => void {
  const center = client.notificationCenter
  const id = center.addNotificationListener<Notification>(
    enums.NOTIFICATION_TYPES.DECISION,
    ({ type, decisionInfo }) => {
      if (type === 'flag') hear(decisionInfo)
    },
  )
  return () => void center.removeNotificationListener(id)
}

const held: Decision[] = []
let stopHolding: (() => void) | undefined

/**
 * Buffers the client's decisions until `useOptimizelyGAIntegration` reports them. The first screen decides its flags
 * while it renders, before any effect can listen, and never decides them again.
 */
export function holdDecisions(client: ReactSDKClient): void {
  stopHolding = listen(client, (decision) => held.push(decision))
}

/** Reports the decisions that were held, and then the client's further ones while the component is mounted. */
export function useOptimizelyGAIntegration(client: ReactSDKClient | null): void {
  useEffect(() => {
    if (!client) return undefined
    stopHolding?.()
    for (const decision of held.splice(0)) trackOptimizelyDecision(decision)
    const stop = listen(client, (decision) => void trackOptimizelyDecision(decision))
    return () => {
      stop()
      // A change of region remounts the screens, which again decide their flags before any effect can listen.
      holdDecisions(client)
    }
  }, [client])
}
