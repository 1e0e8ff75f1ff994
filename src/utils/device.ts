import { randomBytes } from '@/platform/randomBytes'
import { device } from '@/platform/device'
import { syncStore } from '@/platform/syncStore'

const KEY = 'device-id'

let uniqueId = ''

// Not the browser's randomUUID: it is missing on plain http, where a phone on the desk looks in.
const newId = () => Array.from(randomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('')

/** The same text at every start of this installation. */
export function getUniqueId(): string {
  const store = syncStore('device')
  uniqueId ||= store.getString(KEY) ?? ''
  if (!uniqueId) store.set(KEY, (uniqueId = newId()))
  return uniqueId
}

export const getAppVersion = (): string => device.appVersion
export const getAppBuildNumber = (): string => device.buildNumber
