/** The wallet on iOS. The backend creates the pass for the phone's system. */
export type PassKit = { canUsePasses(): Promise<boolean>; addPass(pass: unknown): Promise<void> }

/** The wallet on Android. */
export type Wallet = { saveToWallet(pass: unknown): Promise<void> }
