import manifest from '../manifest.json'
import type { Device } from './types'

declare global {
  /** Set this before the page loads to make the browser simulate another device. */
  var device: Partial<Device> | undefined
}

const played: Partial<Device> = globalThis.device ?? {}
const phone =
  played.os === 'android'
    ? { model: 'Pixel 9', modelId: 'Pixel 9', systemName: 'Android', systemVersion: '16' }
    : {
        model: played.tablet ? 'iPad Air' : 'iPhone 17',
        modelId: played.tablet ? 'iPad15,3' : 'iPhone18,3',
        systemName: 'iOS',
        systemVersion: '26.1',
      }

export const device: Device = {
  os: 'ios',
  tablet: false,
  ...phone,
  appVersion: manifest.version,
  buildNumber: '1',
  bundleIdentifier: 'com.fernhall.app',
  ...played,
}
