import { useEffect, useEffectEvent } from 'react'
import { eventBus } from './eventBus'
import type { Topics } from './topics'

/** Subscribes to a topic while the component is mounted. The handler always sees the latest props and state. */
export function useTopic<K extends keyof Topics>(topic: K, handler: (payload: Topics[K]) => unknown): void {
  const handle = useEffectEvent(handler)
  useEffect(() => eventBus.subscribe(topic, (payload) => handle(payload)).unsubscribe, [topic])
}
