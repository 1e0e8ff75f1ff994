import { useEffect, useEffectEvent } from 'react'
import { eventBus } from './eventBus'
import type { Topics } from './topics'

/** Hears of a topic for as long as the component is there, with what it holds by then. */
export function useTopic<K extends keyof Topics>(topic: K, handler: (payload: Topics[K]) => unknown): void {
  const handle = useEffectEvent(handler)
  useEffect(() => eventBus.subscribe(topic, (payload) => handle(payload)).unsubscribe, [topic])
}
