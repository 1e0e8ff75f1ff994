import wallet, { type WalletError } from 'react-native-wallet-manager' // loads at first use; Android lacks it
import { saveDocument } from '../saveDocument'
import { systemLinks } from '../systemLinks'
import type { PassKit, Wallet } from './types'

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))

/** These codes are not failures: the shopper has closed the sheet, or already has the pass and sees it in the wallet. */
const noFailures = ['USER_CANCELLED', 'PASS_ALREADY_EXISTS']

export const PassKitManager: PassKit = {
  canUsePasses: () => wallet.canAddPasses(),
  async addPass(pass) {
    const address = await saveDocument('orchard-club.pkpass', bytesOf(String(pass)))
    // We pass a URL, because the library's call for files opens its sheet off the main thread, which iOS forbids.
    await wallet.addPassFromUrl(address).catch((failure: WalletError) => {
      if (!noFailures.includes(failure.code)) throw failure
    })
  },
}

/** On Android a signed pass is a link. */
export const WalletManager: Wallet = {
  saveToWallet: (pass) =>
    systemLinks.open(`https://pay.google.com/gp/v/save/${encodeURIComponent(String(pass))}`),
}
