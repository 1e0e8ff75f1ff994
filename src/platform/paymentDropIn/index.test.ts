import { DeviceEventEmitter, NativeModules } from 'react-native'
import type { paymentDropIn as PaymentDropIn } from '.'

it('listens to the native payment sheet under the event names that it defines', () => {
  NativeModules.PaymentDropIn = {
    getConstants: () => ({ DropInEvents: { SUCCESS: 'DropInSuccess', FAIL: 'DropInFail' } }),
    addListener: jest.fn(),
    removeListeners: jest.fn(),
  }
  const { paymentDropIn } = require('.') as { paymentDropIn: typeof PaymentDropIn }
  const hear = jest.fn()
  paymentDropIn.addListener('FAIL', hear)
  DeviceEventEmitter.emit('DropInSuccess', {})
  DeviceEventEmitter.emit('DropInFail', { message: 'No money' })
  expect(hear.mock.calls).toEqual([[{ message: 'No money' }]])
})
