import type { DeviceLocale } from './types'

export function getDeviceLocale(): DeviceLocale {
  const [languageCode = null, countryCode = null] = navigator.language.split('-')
  return { languageCode, countryCode }
}
