import { randomBytes } from './randomBytes'

// This avoids the browser's `randomUUID`, which is missing on plain http, as when a phone opens the dev server.
export const randomId = (): string =>
  Array.from(randomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('')
