/** The shell wants something that only the script can do. */
export type ShellRequest = { name: string; payload: unknown; id: unknown }

/** The shell's module through which it asks, and hears the answers. */
export type RequestsManager = {
  Events: { REQUEST: string }
  ResponseTypes: { SUCCESS: string; FAIL: string }
  respond(id: unknown, type: string, result: unknown): void
  addListener(event: string, hear: (request: ShellRequest) => void): void
}
