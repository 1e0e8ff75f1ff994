import { appsFlyer } from '.'

type Event = 'onDeepLink' | 'onAppOpenAttribution'
const mockListeners = new Map<Event, (report: object) => void>()

jest.mock('react-native-appsflyer', () => {
  const listener = (event: Event) => (tell: (report: object) => void) => {
    mockListeners.set(event, tell)
    return () => mockListeners.delete(event)
  }
  return {
    __esModule: true,
    default: {
      initSdk: () => undefined,
      onDeepLink: listener('onDeepLink'),
      onAppOpenAttribution: listener('onAppOpenAttribution'),
      performOnAppAttribution: () => undefined,
    },
  }
})

const data = { deep_link_value: 'shop/brands' }
const found = { deepLinkStatus: 'FOUND', data }

it.each<[Event, object]>([
  ['onDeepLink', found],
  ['onAppOpenAttribution', { data }],
])(
  'reads an address when the service answers by "%s", and follows later links again',
  async (event, report) => {
    const follow = jest.fn()
    appsFlyer.onDeepLink(follow)
    const reading = appsFlyer.readLink('https://campaign.example/tea')
    mockListeners.get(event)?.(report)
    expect(await reading).toEqual(found)
    expect(follow).not.toHaveBeenCalled()
    mockListeners.get('onDeepLink')?.(found)
    expect(follow).toHaveBeenCalledWith(found)
  },
)

it('stops waiting for a service that says nothing', async () => {
  jest.useFakeTimers()
  const reading = appsFlyer.readLink('https://campaign.example/tea')
  jest.advanceTimersByTime(5000)
  expect(await reading).toBeUndefined()
  jest.useRealTimers()
})
