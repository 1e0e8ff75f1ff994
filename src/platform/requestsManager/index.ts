import { NativeEventEmitter, NativeModules } from 'react-native'
import type { RequestsManager, ShellRequest } from './types'

type ShellModule = Pick<RequestsManager, 'respond'> & {
  getConstants(): Pick<RequestsManager, 'Events' | 'ResponseTypes'>
  addListener(): void
  removeListeners(): void
}

const { RequestsManager: shell } = NativeModules as { RequestsManager?: ShellModule }

/** This is undefined in a build whose native shell sends no requests. */
export const requestsManager: RequestsManager | undefined = shell && {
  ...shell.getConstants(),
  respond: (id, type, result) => shell.respond(id, type, result),
  addListener: (event, hear) =>
    void new NativeEventEmitter<Record<string, [ShellRequest]>>(shell).addListener(event, hear),
}
