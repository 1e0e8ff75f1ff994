const seeds: (() => void)[] = []

/** State of the sandbox. `current` starts as what `make` gives, and does so again after each start afresh. */
export function seeded<T>(make: () => T) {
  const state = { current: make() }
  seeds.push(() => (state.current = make()))
  return state
}

export const startAfresh = () => seeds.forEach((seed) => seed())
