import { Linking } from 'react-native'
import { device } from '../device'
import { noteHandedOut, openInBrowser } from './returned'
import type { SystemLinks } from './types'

export const systemLinks: SystemLinks = {
  async open(link) {
    noteHandedOut(link)
    await Linking.openURL(link)
  },
  // An iPhone does not return an address to the app that opens it.
  browse: async (link) =>
    void (await (device.os === 'android' ? openInBrowser(link) : Linking.openURL(link))),
  canOpen: (link) => Linking.canOpenURL(link),
}
