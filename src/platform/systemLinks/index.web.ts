import { Linking } from 'react-native'
import type { SystemLinks } from './types'

/** A page is never told which apps are there; these the browser takes itself or hands on. */
const taken = /^(https?|tel|mailto|sms):/i

export const systemLinks: SystemLinks = {
  open: async (link) => void (await Linking.openURL(link)),
  canOpen: async (link) => taken.test(link),
}
