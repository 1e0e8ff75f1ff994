import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto'
import { openAuthSessionAsync } from 'expo-web-browser'
import type { WebSession } from './types'

const returnAddress = 'fernhall://signed-in'

const open = async (url: string) => {
  // Otherwise Android opens the page as a separate task. A shopper who leaves to look up a code would then return to
  // the app instead of the page, which cancels the sign-in.
  const result = await openAuthSessionAsync(url, returnAddress, { createTask: false })
  return result.type === 'success' ? result.url : undefined
}

/** This uses the system's own browser sheet, so the app never sees what is typed there. */
export const webSession: WebSession = {
  returnAddress,
  open,
  visit: async (url) => void (await open(url)),
  digest: (text) =>
    digestStringAsync(CryptoDigestAlgorithm.SHA256, text, { encoding: CryptoEncoding.BASE64 }),
}
