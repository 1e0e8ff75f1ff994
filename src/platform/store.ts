/** A list of listeners, for a module that reports events. Use `createStore` where there is also a value to read. */
export function createListeners<Event = void>() {
  const listeners = new Set<(event: Event) => void>()
  return {
    /** Returns the function that unsubscribes. */
    subscribe(listener: (event: Event) => void): () => void {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    /** Calls a copy of the list, so a listener that is added or removed meanwhile counts from the next event on. */
    notify: (event: Event): void => [...listeners].forEach((listener) => listener(event)),
    isEmpty: (): boolean => listeners.size === 0,
    clear: (): void => listeners.clear(),
  }
}

export type Listeners<Event = void> = ReturnType<typeof createListeners<Event>>

/** Holds a value outside React. Components read it with `useSyncExternalStore(store.subscribe, store.get)`. */
export function createStore<Value>(initial: Value) {
  let value = initial
  const { subscribe, notify } = createListeners()
  return {
    subscribe,
    get: (): Value => value,
    set(next: Value): void {
      value = next
      notify()
    },
  }
}
