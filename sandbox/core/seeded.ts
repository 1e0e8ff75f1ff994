const seeds: (() => void)[] = []

/** Holds a piece of the sandbox's state. `current` gets the result of `make` at the start and at each reset. */
export function seeded<T>(make: () => T) {
  const state = { current: make() }
  seeds.push(() => (state.current = make()))
  return state
}

export const startAfresh = () => seeds.forEach((seed) => seed())
