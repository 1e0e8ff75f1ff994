import { Linking, type EmitterSubscription } from 'react-native'
import { isReturned, openInBrowser } from '../systemLinks/returned'
import type { IncomingLinks } from './types'

// Android reports the way back from the sign-in page here too, or starts the app by it after having ended it meanwhile.
const isSignIn = (link: string) => link.startsWith('fernhall://signed-in')

/** Of web addresses the system hands over those of the retailer's sites only, whichever country's they are. */
const withoutSite = (link: string) => link.replace(/^https:\/\/[^/?#]*/, '')

const listeners = new Set<(link: string) => void>()
let subscription: EmitterSubscription | undefined

/** Decides once for all listeners, because `isReturned` says yes only to the first who asks. */
function receive({ url }: { url: string }) {
  const follow = () => listeners.forEach((listener) => listener(withoutSite(url)))
  if (isReturned(url)) openInBrowser(url).catch(follow)
  else if (!isSignIn(url)) follow()
}

export const incomingLinks: IncomingLinks = {
  async launch() {
    const link = (await Linking.getInitialURL()) ?? ''
    return isSignIn(link) ? null : withoutSite(link)
  },
  listen(listener) {
    if (!listeners.size) subscription = Linking.addEventListener('url', receive)
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
      if (!listeners.size) subscription?.remove()
    }
  },
}
