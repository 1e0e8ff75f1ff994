import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { Linking } from 'react-native'
import { device } from '../device'
import { systemLinks } from '../systemLinks'
import { incomingLinks } from './index'

jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: jest.fn(async () => ({ preferredBrowserPackage: 'a.browser' })),
  openBrowserAsync: jest.fn(),
}))

const careers = 'https://www.fernhall.example/careers'

it('opens the browser for a link that Android returns to the app, and follows all other links', async () => {
  jest.replaceProperty(device, 'os', 'android')
  jest.spyOn(Linking, 'openURL').mockResolvedValue()
  const listen = jest.spyOn(Linking, 'addEventListener')
  const heard: string[] = []
  // The app has two listeners: its navigation and the session replay.
  incomingLinks.listen((link) => heard.push(link))
  incomingLinks.listen((link) => heard.push(link))
  const receive = (url: string) => listen.mock.calls.forEach(([, listener]) => listener({ url }))

  await systemLinks.open(careers)
  receive(careers)
  await new Promise(process.nextTick)
  expect(openBrowserAsync).toHaveBeenCalledWith(careers, { browserPackage: 'a.browser', createTask: false })
  expect(heard).toEqual([])

  receive(careers)
  expect(heard).toEqual([careers, careers])
})

it('finds no browser rather than hand an address back to Android, and so to this app, for ever', async () => {
  jest.replaceProperty(device, 'os', 'android')
  jest.mocked(openBrowserAsync).mockClear()
  const found = { browserPackages: ['b.browser'], servicePackages: [] }
  jest.mocked(getCustomTabsSupportingBrowsersAsync).mockResolvedValueOnce(found)
  await systemLinks.browse(careers)
  expect(openBrowserAsync).toHaveBeenCalledWith(careers, { browserPackage: 'b.browser', createTask: false })

  jest.mocked(getCustomTabsSupportingBrowsersAsync).mockResolvedValueOnce({ ...found, browserPackages: [] })
  await expect(systemLinks.browse(careers)).rejects.toThrow('no browser')
  expect(openBrowserAsync).toHaveBeenCalledTimes(1)
})

it('starts at home when Android had ended the app during the sign-in', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('fernhall://signed-in?code=1')
  expect(await incomingLinks.launch()).toBeNull()
})
