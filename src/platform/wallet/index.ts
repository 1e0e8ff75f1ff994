import wallet from 'react-native-wallet-manager' // at first use, so never on Android, where it has no native half
import { saveDocument } from '../saveDocument'
import { systemLinks } from '../systemLinks'
import type { PassKit, Wallet } from './types'

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))

/** An iPhone takes a pass as a file, and wants its path: with the address it would find none. */
export const PassKitManager: PassKit = {
  canUsePasses: () => wallet.canAddPasses(),
  async addPass(pass) {
    const address = await saveDocument('orchard-club.pkpass', bytesOf(String(pass)))
    const path = decodeURIComponent(address.replace('file://', ''))
    if (!(await wallet.showAddPassControllerFromFile(path))) throw new Error('The wallet finds no pass')
  },
}

/** On Android a signed pass is a link. */
export const WalletManager: Wallet = {
  saveToWallet: (pass) =>
    systemLinks.open(`https://pay.google.com/gp/v/save/${encodeURIComponent(String(pass))}`),
}
