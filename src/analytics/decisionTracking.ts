import { enums, type ListenerPayload, type ReactSDKClient } from '@optimizely/react-sdk'
import { useEffect } from 'react'
import { get, remove, save } from '@/platform/asyncStore'
import { contentsquare } from '@/platform/contentsquare'
import { firebaseAnalytics } from '@/platform/firebaseAnalytics'
import { parseTexts } from '@/utils/storedTexts'
import { AnalyticEvents } from './events'
import { analyticsCall } from './track'

// Analytics hears of each flag's decision once, until the app goes to the background: screens ask with every render.

/** Where the flags are kept that analytics has heard of. */
export const OPTIMIZELY_EVENTS = 'optimizely-decision-event-keys'

export const getDecisionEventKeys = async (): Promise<string[]> =>
  parseTexts(await get(OPTIMIZELY_EVENTS).catch(() => null))

let latestWrite: Promise<void> = Promise.resolve()
/** One after the other, or two that read the same list would lose one another's key. */
const inTurn = (write: () => Promise<void>) => (latestWrite = latestWrite.then(write).catch(() => undefined))

export const saveDecisionEventKey = (flagKey: string): Promise<void> =>
  inTurn(async () => {
    const keys = await getDecisionEventKeys()
    if (!keys.includes(flagKey)) await save(OPTIMIZELY_EVENTS, JSON.stringify([...keys, flagKey]))
  })

export const removeDecisionEventKeys = (): Promise<void> => inTurn(() => remove(OPTIMIZELY_EVENTS))

type Decision = { flagKey: string; ruleKey: string; enabled: boolean; variationKey?: string | null }

/** Flags whose report is under way. */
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

/** Returns how to stop. */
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
 * Keeps the client's decisions until `useOptimizelyGAIntegration` reports them. The first screen decides its flags while
 * it is drawn, before any effect can listen, and never asks again.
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
      // Another region builds the screens anew, and they decide in the same way.
      holdDecisions(client)
    }
  }, [client])
}
