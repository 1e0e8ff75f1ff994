import { Linking } from 'react-native'
import { noteHandedOut } from './returned'
import type { SystemLinks } from './types'

export const systemLinks: SystemLinks = {
  async open(link) {
    noteHandedOut(link)
    await Linking.openURL(link)
  },
  canOpen: (link) => Linking.canOpenURL(link),
}
