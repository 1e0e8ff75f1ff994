import { NativeEventEmitter, NativeModules } from 'react-native'
import { dropInListeners, tellOutcome } from './listeners'
import type { Outcomes, PaymentDropIn } from './types'

type ShellModule = Pick<PaymentDropIn, 'show'> & {
  getConstants(): { DropInEvents: Record<keyof Outcomes, string> }
  addListener(): void
  removeListeners(): void
}

function shellDropIn(shell: ShellModule): PaymentDropIn {
  const { DropInEvents } = shell.getConstants()
  const emitter = new NativeEventEmitter(shell)
  return {
    isAvailable: true,
    show: (methods, options) => shell.show(methods, options),
    // The types cannot know which outcome the native side sends with which event.
    addListener: (event, hear) => emitter.addListener(DropInEvents[event], hear as (outcome: object) => void),
    clearListeners: (event) => emitter.removeAllListeners(DropInEvents[event]),
  }
}

/**
 * This is used when the build lacks the payment module. Orders are then paid on the payment page. Adding a card has no
 * such fallback, so it has to fail visibly.
 */
const missing: PaymentDropIn = {
  ...dropInListeners,
  isAvailable: false,
  show: () => tellOutcome('FAIL', { message: 'This build has no payment sheet' }),
}

const { PaymentDropIn: shell } = NativeModules as { PaymentDropIn?: ShellModule }

export const paymentDropIn = shell ? shellDropIn(shell) : missing
