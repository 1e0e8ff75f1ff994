import * as Application from 'expo-application'
import * as ExpoDevice from 'expo-device'
import { Platform } from 'react-native'
import type { Device } from './types'

export const device: Device = {
  os: Platform.OS === 'android' ? 'android' : 'ios',
  tablet: ExpoDevice.deviceType === ExpoDevice.DeviceType.TABLET,
  model: ExpoDevice.modelName ?? '',
  modelId: (ExpoDevice.modelId as string | null) ?? ExpoDevice.modelName ?? '',
  // On Android the library's `osName` can be a build fingerprint.
  systemName: Platform.OS === 'android' ? 'Android' : (ExpoDevice.osName ?? ''),
  systemVersion: ExpoDevice.osVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleIdentifier: Application.applicationId ?? '',
}
