import type { Topics } from './topics'

type Handler<Payload> = (payload: Payload) => unknown
type Subscription = { unsubscribe(): void }

export type EventBus<T> = {
  subscribe<K extends keyof T>(topic: K, handler: Handler<T[K]>): Subscription
  unsubscribe<K extends keyof T>(topic: K, handler: Handler<T[K]>): void
  /** All handlers have run when it returns. One that throws stops neither the others nor the caller. */
  emit<K extends keyof T>(
    topic: K,
    ...payload: undefined extends T[K] ? [payload?: T[K]] : [payload: T[K]]
  ): void
}

export function createEventBus<T>({ onError }: { onError?: (error: unknown) => void } = {}): EventBus<T> {
  const topics = new Map<keyof T, Set<Handler<never>>>()

  const unsubscribe: EventBus<T>['unsubscribe'] = (topic, handler) => void topics.get(topic)?.delete(handler)

  return {
    unsubscribe,
    subscribe(topic, handler) {
      const handlers = topics.get(topic) ?? new Set()
      topics.set(topic, handlers.add(handler))
      return { unsubscribe: () => unsubscribe(topic, handler) }
    },
    emit(topic, ...[payload]) {
      // We loop over a copy, so a handler that is added or removed during delivery counts from the next event on.
      for (const handler of [...(topics.get(topic) ?? [])]) {
        try {
          handler(payload as never)
        } catch (error) {
          onError?.(error)
        }
      }
    },
  }
}

export const eventBus = createEventBus<Topics>()

/** This is `eventBus` without its types, for layouts of the content service, which may use any topic and payload. */
export const layoutEvents = eventBus as unknown as EventBus<Record<string, unknown>>
