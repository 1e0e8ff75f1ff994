import type { BrowserHistory } from './types'

/** Phones have their own back button or gesture, which the navigation library handles. */
export const browserHistory: BrowserHistory = { follow: () => undefined }
