import { Linking, type EmitterSubscription } from 'react-native'
import { createListeners } from '../store'
import { isReturned, openInBrowser } from '../systemLinks/returned'
import type { IncomingLinks } from './types'

// Android also delivers the sign-in page's redirect here, or launches the app with it if it killed the app meanwhile.
const isSignIn = (link: string) => link.startsWith('fernhall://signed-in')

const listeners = createListeners<string>()
let subscription: EmitterSubscription | undefined

/** Decides once for all listeners, because `isReturned` is true only for its first caller. */
function receive({ url }: { url: string }) {
  const follow = () => listeners.notify(url)
  if (isReturned(url)) openInBrowser(url).catch(follow)
  else if (!isSignIn(url)) follow()
}

export const incomingLinks: IncomingLinks = {
  async launch() {
    const link = (await Linking.getInitialURL()) ?? ''
    return isSignIn(link) ? null : link
  },
  listen(listener) {
    if (listeners.isEmpty()) subscription = Linking.addEventListener('url', receive)
    const unsubscribe = listeners.subscribe(listener)
    return () => {
      unsubscribe()
      if (listeners.isEmpty()) subscription?.remove()
    }
  },
}
