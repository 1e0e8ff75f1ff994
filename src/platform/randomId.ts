import { randomBytes } from './randomBytes'

// Not the browser's randomUUID: it is missing on plain http, where a phone on the desk looks in.
export const randomId = (): string =>
  Array.from(randomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('')
