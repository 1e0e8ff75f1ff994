import { getLocales } from 'expo-localization'
import type { DeviceLocale } from './types'

export function getDeviceLocale(): DeviceLocale {
  const [first] = getLocales()
  return { languageCode: first.languageCode, countryCode: first.regionCode }
}
