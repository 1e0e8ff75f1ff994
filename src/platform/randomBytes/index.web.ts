/** The browser's crypto is used directly, because the phones' module would load its whole base library first. */
export const randomBytes = (count: number): Uint8Array => crypto.getRandomValues(new Uint8Array(count))
