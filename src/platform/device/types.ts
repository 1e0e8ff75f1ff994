import type { Permission, PermissionStatus } from '../permissions/types'

export type Device = {
  /** The two systems that the backend and the outside services know; the browser plays one of them. */
  os: 'ios' | 'android'
  tablet: boolean
  model: string
  /** Apple's identifier of the model, such as "iPhone18,3". Android has none, and repeats the model's name. */
  modelId: string
  systemName: string
  systemVersion: string
  /** Version and build number of the installed package, not of the script. */
  appVersion: string
  buildNumber: string
  bundleIdentifier: string
  /** Only of a device that the browser plays; those left out are the browser's own. */
  permissions?: Partial<Record<Permission, PermissionStatus>>
}
