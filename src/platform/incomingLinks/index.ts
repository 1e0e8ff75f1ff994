import { Linking } from 'react-native'
import type { IncomingLinks } from './types'

// Android reports the way back from the sign-in page here too.
const isSignIn = (link: string) => link.startsWith('fernhall://signed-in')

export const incomingLinks: IncomingLinks = {
  launch: () => Linking.getInitialURL(),
  listen(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (!isSignIn(url)) listener(url)
    })
    return () => subscription.remove()
  },
}
