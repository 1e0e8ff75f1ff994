export type Device = {
  /** The two systems that the backend and the outside services know; the browser plays one of them. */
  os: 'ios' | 'android'
  tablet: boolean
  model: string
  systemName: string
  systemVersion: string
  /** Version and build number of the installed package, not of the script. */
  appVersion: string
  buildNumber: string
  bundleIdentifier: string
}
