import type * as NetInfo from '@react-native-community/netinfo'
import { NativeModules } from 'react-native'
import type * as OnlineChecks from '.'

jest.unmock('@react-native-community/netinfo')

it('asks no server whether an iPhone is online', async () => {
  const state = { type: 'wifi', isConnected: true, details: null }
  Object.assign(NativeModules.RNCNetInfo, { configure: () => undefined, getCurrentState: async () => state })
  const ask = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response())
  // The library takes its native functions when it loads.
  const { stopOnlineChecks } = require('.') as typeof OnlineChecks
  const { addEventListener } = require('@react-native-community/netinfo') as typeof NetInfo

  stopOnlineChecks()
  expect(await new Promise((hear) => addEventListener(hear))).toMatchObject({ isConnected: true })
  expect(ask).not.toHaveBeenCalled()
})
