import type { BrowserHistory } from './types'

/** Phones have a back button or gesture of their own, which the navigation library answers. */
export const browserHistory: BrowserHistory = { follow: () => undefined }
