// Contexts use these as default callbacks, so that a component outside its provider gets harmless ones.

export const asyncNoop =
  <T = void>(value?: T) =>
  async (..._args: never[]): Promise<T> =>
    value as T

export const syncNoop =
  <T = void>(value?: T) =>
  (..._args: never[]): T =>
    value as T
