import { Linking } from 'react-native'
import type { SystemLinks } from './types'

/** A page cannot find out which apps are installed. The browser opens these schemes itself or passes them on. */
const taken = /^(https?|tel|mailto|sms):/i

const open = async (link: string) => void (await Linking.openURL(link))

export const systemLinks: SystemLinks = {
  open,
  browse: open,
  canOpen: async (link) => taken.test(link),
}
