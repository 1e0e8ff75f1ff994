import { device } from '@/platform/device'
import manifest from '@/platform/manifest.json'

export const getDeviceForAgent = (): string =>
  device.os === 'ios' ? (device.tablet ? 'iPad' : 'iPhone') : device.tablet ? 'Android Tablet' : 'Android'

export function getUserAgentForComposer(isWebView: boolean): string {
  const { model, systemName, systemVersion } = device
  const form = isWebView ? 'WebView' : 'Native'
  const text = `FERNAPP/${manifest.version} (${getDeviceForAgent()}) (${model}; ${systemName} ${systemVersion}) ${form}`
  // Android sends no request with other characters in a header, and some models have them in their name.
  return text.replace(/[^ -~]/g, '')
}
