export type ShareRequest = { message?: string; url?: string; title?: string }

/** Resolves "copied" where there is no share sheet, and the caller should then say so. A dismissed sheet is "shown". */
export type Share = (request: ShareRequest) => Promise<'shown' | 'copied'>
