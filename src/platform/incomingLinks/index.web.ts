import type { IncomingLinks } from './types'

/** In the browser, the path in the address bar is the incoming link. */
export const incomingLinks: IncomingLinks = {
  async launch() {
    const { pathname, search } = location
    if (pathname === '/') return null
    // Some links trigger an action, which a reload must not repeat.
    history.replaceState(null, '', '/')
    return pathname + search
  },
  listen: () => () => undefined,
}
