import { act, waitFor } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { getCurrentRouteName, getCurrentStateForTab } from '@/navigation/service/navigationService'
import { messaging } from '@/platform/messaging'
import { defaultLocales, setLocales } from '@/regional/locales'
import { startApp } from '@/testing/startApp'

jest.mock('expo-secure-store', () => jest.requireActual('@/testing/fakeKeychain'))

const irishSite = 'https://www.fernhall-ie.example'
const later = (time: number) => new Promise((resolve) => setTimeout(resolve, time))

/** Starts the whole app in Ireland. Only the region's settings name its site, and they come when the app stands. */
async function start(pushed: string) {
  setLocales({ ...defaultLocales, countryCode: 'IE', siteId: 20 })
  jest.spyOn(messaging, 'getInitialUrl').mockImplementationOnce(() => later(100).then(() => pushed))
  const listen = jest.spyOn(Linking, 'addEventListener')
  startApp({
    '/api/rest/translations': {},
    '/v1/apigw/mobile/config': async () => {
      await later(500)
      return { body: { body: { config: { sitePrefix: irishSite, auth0_domain: 'http://idp' } } } }
    },
  })
  const hear = () => listen.mock.calls.forEach(([, listener]) => listener({ url: pushed }))
  return {
    /** An iPhone also hands over the link, which the messaging library opens as well. */
    handOver: () => act(async () => hear()),
    stands: () => waitFor(() => expect(getCurrentRouteName()).toBeTruthy(), { timeout: 20_000 }),
  }
}

/** The shop's pages open above Home. */
const openPages = () => getCurrentStateForTab('Home').routes.slice(1)

/** What is opened twice within half a second would count as a double press. */
const halfASecond = () => act(() => later(600))

it.each([
  ['as soon as the tabs stand', 'tea', false, false],
  ['once, if the link also comes before the tabs stand', 'soap', true, false],
  ['once, if the link also comes after that', 'honey', false, true],
])("opens a push message's page of the region's site %s", async (_, category, isEarly, isLate) => {
  const { stands, handOver } = await start(`${irishSite}/shop/${category}`)
  if (isEarly) await handOver()
  await stands()
  await halfASecond()
  if (isLate) await handOver()
  expect(getCurrentRouteName()).toBe('Browse:Listing')
  expect(openPages()).toHaveLength(1)
  if (!isLate) return
  await halfASecond()
  // This time the shopper has gone back to the message and pressed it.
  await handOver()
  expect(openPages()).toHaveLength(2)
})

it('starts on that page if the system names it as well, as Android does', async () => {
  const link = `${irishSite}/shop/wool`
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce(link)
  const { stands } = await start(link)
  await stands()
  await halfASecond()
  expect(getCurrentRouteName()).toBe('Browse:Listing')
  expect(openPages()).toHaveLength(0)
})

it.each([
  ['after a quick start', 0],
  // The shopper was in the browser meanwhile, and the system held the app back.
  ['after a start that took half a minute', 30_000],
])('opens the browser once for a page that only the site has, %s', async (_, time) => {
  const browse = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  const { stands, handOver } = await start(`${irishSite}/unsubscribe`)
  if (time) await handOver()
  await act(() => later(200))
  const now = Date.now.bind(Date)
  jest.spyOn(Date, 'now').mockImplementation(() => now() + time)
  await stands()
  if (!time) await handOver()
  expect(browse.mock.calls).toEqual([[`${irishSite}/unsubscribe`]])
})
