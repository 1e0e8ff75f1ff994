declare global {
  var ran: string[]
}

/** Records every module that runs. A page needs this before its own scripts. */
export const watchModules = () => {
  type Define = (factory: (...args: unknown[]) => void, id: string, dependencies: unknown) => void
  const ran: string[] = (globalThis.ran = [])
  let wrapped: Define | undefined // the bundle asks whether it is set already
  Object.defineProperty(globalThis, '__d', {
    get: () => wrapped,
    set: (define: Define) => {
      wrapped = (factory, id, dependencies) =>
        define((...args) => (ran.push(id), factory(...args)), id, dependencies)
    },
  })
}
