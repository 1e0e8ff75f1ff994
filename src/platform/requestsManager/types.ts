/** A request from the native shell for something that only JavaScript can do. */
export type ShellRequest = { name: string; payload: unknown; id: unknown }

/** The native module through which the shell sends its requests and receives the answers. */
export type RequestsManager = {
  Events: { REQUEST: string }
  ResponseTypes: { SUCCESS: string; FAIL: string }
  respond(id: unknown, type: string, result: unknown): void
  addListener(event: string, hear: (request: ShellRequest) => void): void
}
