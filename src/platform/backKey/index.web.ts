/** A browser has no back key to intercept, and its history belongs to the shopper. */
export const holdBackKey = () => () => undefined
export const askBackKeyTwice = holdBackKey
