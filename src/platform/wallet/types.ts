/** On iPhones. A pass is what the backend makes for the phone. */
export type PassKit = { canUsePasses(): Promise<boolean>; addPass(pass: unknown): Promise<void> }

/** On Android. */
export type Wallet = { saveToWallet(pass: unknown): Promise<void> }
