import { device } from '@/platform/device'
import { randomId } from '@/platform/randomId'
import { syncStore } from '@/platform/syncStore'

const KEY = 'device-id'

let uniqueId = ''

function makeId(): string {
  const id = randomId()
  try {
    syncStore('device').set(KEY, id)
  } catch {
    // The store is full. The app starts all the same, and the next start makes another id.
  }
  return id
}

/** The same text at every start of this installation. */
export const getUniqueId = (): string => (uniqueId ||= syncStore('device').getString(KEY) || makeId())

export const getAppVersion = (): string => device.appVersion
export const getAppBuildNumber = (): string => device.buildNumber
