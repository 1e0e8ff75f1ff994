export type ShareRequest = { message?: string; url?: string; title?: string }

/** "copied" where there is no sheet: the shopper should be told. Dismissing the sheet counts as "shown". */
export type Share = (request: ShareRequest) => Promise<'shown' | 'copied'>
