import type { Permission, PermissionStatus } from '../permissions/types'

export type Device = {
  /** The backend and the outside services know only these two systems, so the browser poses as one of them. */
  os: 'ios' | 'android'
  tablet: boolean
  model: string
  /** Apple's identifier of the model, such as "iPhone18,3". Android has none, and repeats the model's name. */
  modelId: string
  systemName: string
  systemVersion: string
  /** The version and build number are those of the installed package, not of the JavaScript bundle. */
  appVersion: string
  buildNumber: string
  bundleIdentifier: string
  /** Only a device that the browser simulates has these. Any permission left out is the browser's real one. */
  permissions?: Partial<Record<Permission, PermissionStatus>>
}
