import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto'
import { openAuthSessionAsync } from 'expo-web-browser'
import { Linking } from 'react-native'
import type { WebSession } from './types'

const returnAddress = 'fernhall://signed-in'

let isOpen = false

const open = async (makeAddress: () => Promise<string>) => {
  const url = await makeAddress()
  isOpen = true
  try {
    // Otherwise Android opens the page as a separate task. A shopper who leaves to look up a code would then return to
    // the app instead of the page, which cancels the sign-in.
    const result = await openAuthSessionAsync(url, returnAddress, { createTask: false })
    return result.type === 'success' ? result.url : undefined
  } finally {
    isOpen = false
  }
}

/** This uses the system's own browser sheet, so the app never sees what is typed there. */
export const webSession: WebSession = {
  returnAddress,
  open,
  onLateReturn(take) {
    const receive = (url?: string | null) => {
      if (!isOpen && url?.startsWith(returnAddress)) take(url)
    }
    // The page has launched the app if the system had ended it meanwhile.
    void Linking.getInitialURL().then(receive)
    const subscription = Linking.addEventListener('url', ({ url }) => receive(url))
    return () => subscription.remove()
  },
  visit: async (url) => void (await open(async () => url)),
  digest: (text) =>
    digestStringAsync(CryptoDigestAlgorithm.SHA256, text, { encoding: CryptoEncoding.BASE64 }),
}
