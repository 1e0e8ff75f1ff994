import type { IncomingLinks } from './types'

/** A page of the site is asked for by its path in the address bar. */
export const incomingLinks: IncomingLinks = {
  async launch() {
    const { pathname, search } = location
    if (pathname === '/') return null
    // Some links act: a reload must not do so again.
    history.replaceState(null, '', '/')
    return pathname + search
  },
  listen: () => () => undefined,
}
