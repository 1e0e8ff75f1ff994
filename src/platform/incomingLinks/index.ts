import { Linking } from 'react-native'
import { isReturned, openInBrowser } from '../systemLinks/returned'
import type { IncomingLinks } from './types'

// Android reports the way back from the sign-in page here too, or starts the app by it after having ended it meanwhile.
const isSignIn = (link: string) => link.startsWith('fernhall://signed-in')

/** Of web addresses the system hands over those of the retailer's sites only, whichever country's they are. */
const withoutSite = (link: string) => link.replace(/^https:\/\/[^/?#]*/, '')

export const incomingLinks: IncomingLinks = {
  async launch() {
    const link = (await Linking.getInitialURL()) ?? ''
    return isSignIn(link) ? null : withoutSite(link)
  },
  listen(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      const follow = () => listener(withoutSite(url))
      if (isReturned(url)) openInBrowser(url).catch(follow)
      else if (!isSignIn(url)) follow()
    })
    return () => subscription.remove()
  },
}
