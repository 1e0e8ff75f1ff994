import { device } from '@/platform/device'
import { randomId } from '@/platform/randomId'
import { syncStore } from '@/platform/syncStore'

const KEY = 'device-id'

let uniqueId = ''

/** The same text at every start of this installation. */
export function getUniqueId(): string {
  const store = syncStore('device')
  uniqueId ||= store.getString(KEY) ?? ''
  if (!uniqueId) store.set(KEY, (uniqueId = randomId()))
  return uniqueId
}

export const getAppVersion = (): string => device.appVersion
export const getAppBuildNumber = (): string => device.buildNumber
