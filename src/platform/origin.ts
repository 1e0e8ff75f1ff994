/**
 * Where the app was served from: the page's own origin in the browser, the bundler's on a phone in development.
 * Empty in a phone's release build without one, which therefore needs absolute addresses in its configuration.
 */
export const origin = (): string => (globalThis.location as Location | undefined)?.origin ?? ''
