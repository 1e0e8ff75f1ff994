import { NativeEventEmitter, NativeModules } from 'react-native'
import type { RequestsManager } from './types'

type ShellModule = Omit<RequestsManager, 'addListener'> & { addListener(): void; removeListeners(): void }

const { RequestsManager: shell } = NativeModules as { RequestsManager?: ShellModule }

/** Absent in a build whose shell asks for nothing. */
export const requestsManager: RequestsManager | undefined = shell && {
  Events: shell.Events,
  ResponseTypes: shell.ResponseTypes,
  respond: (id, type, result) => shell.respond(id, type, result),
  addListener: (event, hear) => void new NativeEventEmitter(shell).addListener(event, hear),
}
