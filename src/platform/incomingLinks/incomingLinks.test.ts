import { openBrowserAsync } from 'expo-web-browser'
import { Linking } from 'react-native'
import { device } from '../device'
import { systemLinks } from '../systemLinks'
import { incomingLinks } from './index'

jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: async () => ({ preferredBrowserPackage: 'a.browser' }),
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
  expect(openBrowserAsync).toHaveBeenCalledWith(careers, { browserPackage: 'a.browser' })
  expect(heard).toEqual([])

  receive(careers)
  expect(heard).toEqual(['/careers', '/careers'])
})

it('starts at home when Android had ended the app during the sign-in', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('fernhall://signed-in?code=1')
  expect(await incomingLinks.launch()).toBeNull()
})
