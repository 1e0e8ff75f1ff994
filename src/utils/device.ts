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

/** The id is sent with every request, and a damaged one would keep the request from being sent at all. */
const isSound = (id: string | undefined): id is string => /^[\x21-\x7e]+$/.test(id ?? '')

function readId(): string {
  const stored = syncStore('device').getString(KEY)
  return isSound(stored) ? stored : makeId()
}

/** Returns an id that stays the same across all starts of this installation. */
export const getUniqueId = (): string => (uniqueId ||= readId())

export const getAppVersion = (): string => device.appVersion
export const getAppBuildNumber = (): string => device.buildNumber
