import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto'
import { openAuthSessionAsync } from 'expo-web-browser'
import type { WebSession } from './types'

const returnAddress = 'fernhall://signed-in'

const open = async (url: string) => {
  // On Android the page would else stay behind as an app of its own, and who looked up a code elsewhere would come back
  // beside it, which ends the sign-in.
  const result = await openAuthSessionAsync(url, returnAddress, { createTask: false })
  return result.type === 'success' ? result.url : undefined
}

/** The system's own browser sheet: the app never sees what is typed there. */
export const webSession: WebSession = {
  returnAddress,
  open,
  visit: async (url) => void (await open(url)),
  digest: (text) =>
    digestStringAsync(CryptoDigestAlgorithm.SHA256, text, { encoding: CryptoEncoding.BASE64 }),
}
