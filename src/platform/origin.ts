/**
 * Returns where the app was served from: the page's origin in the browser, or the bundler's on a phone in development.
 * It is empty in a phone's release build, which therefore needs absolute addresses in its configuration.
 */
export const origin = (): string => (globalThis.location as Location | undefined)?.origin ?? ''
