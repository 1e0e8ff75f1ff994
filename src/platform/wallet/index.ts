import wallet, { type WalletError } from 'react-native-wallet-manager' // at first use, so never on Android, where it has no native half
import { saveDocument } from '../saveDocument'
import { systemLinks } from '../systemLinks'
import type { PassKit, Wallet } from './types'

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))

/** The shopper has closed the sheet, or has the pass already. */
const noFailures = ['USER_CANCELLED', 'PASS_ALREADY_EXISTS']

export const PassKitManager: PassKit = {
  canUsePasses: () => wallet.canAddPasses(),
  async addPass(pass) {
    const address = await saveDocument('orchard-club.pkpass', bytesOf(String(pass)))
    // The library's call for files opens its sheet off the main thread, where iOS allows none.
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
