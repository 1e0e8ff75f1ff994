/*
 * Checks which user, device and error details reach the sink, with and without a stored shopper.
 * Spies append each call's level and arguments to one shared array, so the order of the lines can
 * be compared too.
 */
import { syncStore } from '@/platform/syncStore'
import { aShopper } from '@/testing/records'
import { logError, logInfo, logWarn } from './log'
import { logSink } from './logSink'
import { resetUserData, setUserData, USER_DATA_ID, USER_DATA_KEY } from './storedUser'

const lines: unknown[][] = []
beforeEach(() => {
  // Emptied in place, because the spies push to this same array.
  lines.length = 0
  for (const level of ['info', 'warn', 'error'] as const) {
    jest.spyOn(logSink, level).mockImplementation((...line) => void lines.push([level, ...line]))
  }
  resetUserData()
})

const deviceId = expect.any(String)

// The error of the warning is dropped, as only `logError` reads it. A hash that is passed in wins
// over the stored one, while the email still comes from the record.
it("logs the shopper and the device, which the caller's own details cannot replace", () => {
  logWarn({ scope: 'Basket', message: 'Slow', meta: { userId: 'mine', sku: '1' }, error: 'unread' })
  setUserData(aShopper({ ochIdHash: 'stored', email: 'ann@example.com' }))
  logInfo({ scope: 'Basket', message: 'Added' })
  logError({ scope: 'Basket', message: 'Failed', error: 'why' }, 'given')
  expect(lines).toEqual([
    ['warn', '[Basket]: Slow', { sku: '1', userId: 'guest', userEmail: 'guest', deviceId }],
    ['info', '[Basket]: Added', { userId: 'stored', userEmail: 'ann@example.com', deviceId }],
    ['error', '[Basket]: Failed', { error: 'why', userId: 'given', userEmail: 'ann@example.com', deviceId }],
  ])
})

// The damage is reported first, because the stored user is read while the arguments for the info
// line are still being built.
it('logs as for a guest when the stored shopper is damaged, and reports the damage', () => {
  syncStore(USER_DATA_ID).set(USER_DATA_KEY, '{"email":')
  logInfo({ scope: 'AppStart', message: 'Started' })
  expect(lines.map(([, text]) => text)).toEqual(['[Auth]: Failed to get user data', '[AppStart]: Started'])
  expect(lines[1]?.[2]).toEqual({ userId: 'guest', userEmail: 'guest', deviceId })
})
