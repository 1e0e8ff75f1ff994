import { Linking } from 'react-native'
import type { SystemLinks } from './types'

export const systemLinks: SystemLinks = {
  open: async (link) => void (await Linking.openURL(link)),
  canOpen: (link) => Linking.canOpenURL(link),
}
