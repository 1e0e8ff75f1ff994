import { saveDocument } from '../saveDocument'
import type { PassKit, Wallet } from './types'

/** A browser has no wallet, so it offers the pass as a file. */
const offer = async (pass: unknown) => {
  const content = typeof pass === 'string' ? pass : JSON.stringify(pass)
  await saveDocument('orchard-club-pass.json', new TextEncoder().encode(content))
}

export const PassKitManager: PassKit = { canUsePasses: async () => true, addPass: offer }
export const WalletManager: Wallet = { saveToWallet: offer }
