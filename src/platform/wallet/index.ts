import wallet from 'react-native-wallet-manager' // at first use, so never on Android, where it has no native half
import { saveDocument } from '../saveDocument'
import { systemLinks } from '../systemLinks'
import type { PassKit, Wallet } from './types'

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))

/** An iPhone takes a pass as a file. */
export const PassKitManager: PassKit = {
  canUsePasses: () => wallet.canAddPasses(),
  async addPass(pass) {
    await wallet.showAddPassControllerFromFile(
      await saveDocument('orchard-club.pkpass', bytesOf(String(pass))),
    )
  },
}

/** On Android a signed pass is a link. */
export const WalletManager: Wallet = {
  saveToWallet: (pass) =>
    systemLinks.open(`https://pay.google.com/gp/v/save/${encodeURIComponent(String(pass))}`),
}
