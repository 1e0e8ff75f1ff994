/*
 * Checks which outside services receive an event in each kind of build, and under which name. A
 * fake backend records the service calls, while a mocked experiments client collects conversion
 * names in one array that is emptied before each test. Where the build matters, a test sets it
 * before tracking, because the switches are read during each call.
 */
import { eventBus } from '@/events/eventBus'
import * as configuration from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'
import { fakeBackend } from '@/testing/fakeBackend'
import { analyticsEvent, handleAnalyticsEvent } from './composerEvents'
import { setupAnalytics } from './consumers'
import { initOptimizely } from './experiments'
import { analyticsCall, trackAppsFlyerEvent, trackEvent, trackViewScreen } from './track'
import type { ScreenName } from './screenNames'

/**
 * Jest hoists the mock above the imports and accepts this variable in its factory because the name
 * starts with "mock". The array is touched only when `track` runs, after it has been initialised.
 */
const mockConversions: string[] = []
jest.mock('@optimizely/react-sdk', () => ({
  createInstance: () => ({ isReady: () => true, track: (name: string) => mockConversions.push(name) }),
}))

void setupAnalytics()
beforeEach(() => {
  initOptimizely()
  mockConversions.length = 0
})

const build = (environment: 'production' | 'staging' | 'testing', isEnabled: boolean) => {
  jest.spyOn(configuration, 'isTesting').mockReturnValue(environment === 'testing')
  jest.spyOn(configuration, 'isProduction').mockReturnValue(environment === 'production')
  jest.spyOn(configuration, 'getAnalyticsEnabled').mockReturnValue(isEnabled)
}

// The second row still reaches AppsFlyer because `trackAppsFlyerEvent` checks `isProduction` and
// not the analytics flag. The last row sends nothing although the flag is on, since `isTesting`
// overrides it.
it.each([
  ['production', true, ['firebase logEvent', 'appsflyer logEvent'], ['sort']],
  ['production', false, ['appsflyer logEvent'], []],
  ['staging', true, ['firebase logEvent'], ['sort']],
  ['testing', true, [], []],
] as const)('in %s (analytics: %s), reports to %j', async (environment, isEnabled, services, converted) => {
  build(environment, isEnabled)
  const { told } = fakeBackend()
  await trackEvent('sort', { by: 'price' })
  await trackAppsFlyerEvent('af_search')
  expect((await told()).map(([call]) => call)).toEqual(services)
  expect(mockConversions).toEqual(converted)
})

// In the last row, removing the first "&" leaves two spaces, which shrink to one, and the second
// "&" stays. "FAQs" wins over "FAQ" because it stands earlier in `screenFamilies`.
it.each([
  ['PDP - Rose & Honey  Balm', 'PDP'],
  ['FAQs - Delivery', 'FAQs'],
  ['Body & Bath & Home', 'Body Bath & Home'],
])('counts the screen %j as %j and keeps its full name for analytics', async (name, counted) => {
  build('staging', true)
  const { told } = fakeBackend()
  await trackViewScreen(name as ScreenName)
  expect(await told()).toEqual([['firebase logScreenView', { screen_name: name }]])
  expect(mockConversions).toEqual([`View Screen - ${counted}`])
})

it('logs a failed analytics call without an unhandled rejection', async () => {
  const error = jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  const track = analyticsCall(() => Promise.reject(new Error('')))
  // This promise is dropped, yet its rejection stays handled because `analyticsCall` attaches its
  // own catch. A caller that awaits, as below, still sees the failure.
  track()
  await expect(track()).rejects.toThrow()
  expect(error).toHaveBeenCalledWith('Failed analytics call', { message: '<none>' })
})

it("sends a layout's events to both analytics services, and nothing when there is no event", async () => {
  build('production', true)
  const { told } = fakeBackend()
  // The expected prefix "home__page" has the outer spaces trimmed and one underscore for each
  // inner space.
  const meta = { layoutName: ' Home  Page ', widgetName: 'carouselhero' }
  handleAnalyticsEvent({
    ...analyticsEvent({ name: 'tap', meta, params: { index: '1' } }),
    af_eventName: 'af_tap',
  })
  handleAnalyticsEvent(undefined)
  eventBus.emit('sendAnalyticsEvent')
  expect(await told()).toEqual([
    ['firebase logEvent', 'home__page_tap', { component: 'carouselhero', index: '1' }],
    ['appsflyer logEvent', 'af_tap', {}],
  ])
})
