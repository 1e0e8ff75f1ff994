/** A browser's way back is its history, which belongs to the shopper. */
export const holdBackKey = () => () => undefined
