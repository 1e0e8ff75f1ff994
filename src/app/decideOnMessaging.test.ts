/*
 * Runs decideOnMessaging with a mocked Optimizely client and compares the messaging calls that
 * reach the fake backend, in order, for a flag that is on, off or unreadable.
 */
import { DecisionKeys } from '@/analytics/decisionKeys'
import { initOptimizely } from '@/analytics/experiments'
import { messaging } from '@/platform/messaging'
import { fakeBackend } from '@/testing/fakeBackend'
import { decideOnMessaging } from './decideOnMessaging'

const mockClient = { onReady: jest.fn(), decide: jest.fn() }
jest.mock('@optimizely/react-sdk', () => ({ createInstance: () => mockClient }))

const on = `${DecisionKeys.ENABLE_BRAZE_SDK}__variation`

// The first enableSDK comes before the flag is read. A flag that is on adds a second one, then the
// alias, then the subscription.
it.each([
  ['is on', true, on, ['enableSDK', 'enableSDK', 'addAlias', 'subscribeToInAppMessage']],
  ['is off', true, null, ['enableSDK', 'disableSDK']],
  ['cannot be read', false, null, ['enableSDK']],
])('keeps messaging on unless its flag is off: the flag %s', async (_, success, variationKey, calls) => {
  const { told } = fakeBackend()
  mockClient.onReady.mockResolvedValue({ success })
  mockClient.decide.mockReturnValue({ variationKey })
  initOptimizely()
  await decideOnMessaging(async () => messaging.addAlias('phone-1', 'device-id-phone-1'))
  expect((await told()).map(([call]) => call)).toEqual(calls.map((call) => `braze ${call}`))
})
