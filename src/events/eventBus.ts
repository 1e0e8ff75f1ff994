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
      // A copy: whoever comes or goes while it is delivered counts from the next time on.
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

/** The same bus for topics that a layout of the content service names: any text, any payload. */
export const layoutEvents = eventBus as unknown as EventBus<Record<string, unknown>>
