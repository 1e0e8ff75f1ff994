import { getRandomBytes } from 'expo-crypto'

/** 32 hexadecimal digits. The browser's own randomUUID is missing on plain http, where a phone on the desk looks in. */
export const randomId = (): string =>
  Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('')
