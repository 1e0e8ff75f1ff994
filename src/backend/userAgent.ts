import { device } from '@/platform/device'
import manifest from '@/platform/manifest.json'

export const getDeviceForAgent = (): string =>
  device.os === 'ios' ? (device.tablet ? 'iPad' : 'iPhone') : device.tablet ? 'Android Tablet' : 'Android'

export function getUserAgentForComposer(isWebView: boolean): string {
  const { model, systemName, systemVersion } = device
  const form = isWebView ? 'WebView' : 'Native'
  return `FERNAPP/${manifest.version} (${getDeviceForAgent()}) (${model}; ${systemName} ${systemVersion}) ${form}`
}
