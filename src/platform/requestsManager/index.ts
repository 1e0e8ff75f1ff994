import { NativeEventEmitter, NativeModules } from 'react-native'
import type { RequestsManager } from './types'

type ShellModule = Pick<RequestsManager, 'respond'> & {
  getConstants(): Pick<RequestsManager, 'Events' | 'ResponseTypes'>
  addListener(): void
  removeListeners(): void
}

const { RequestsManager: shell } = NativeModules as { RequestsManager?: ShellModule }

/** Absent in a build whose shell asks for nothing. */
export const requestsManager: RequestsManager | undefined = shell && {
  ...shell.getConstants(),
  respond: (id, type, result) => shell.respond(id, type, result),
  addListener: (event, hear) => void new NativeEventEmitter(shell).addListener(event, hear),
}
