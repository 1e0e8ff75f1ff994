import * as Application from 'expo-application'
import * as ExpoDevice from 'expo-device'
import { Platform } from 'react-native'
import type { Device } from './types'

export const device: Device = {
  os: Platform.OS === 'android' ? 'android' : 'ios',
  tablet: ExpoDevice.deviceType === ExpoDevice.DeviceType.TABLET,
  model: ExpoDevice.modelName ?? '',
  systemName: ExpoDevice.osName ?? '',
  systemVersion: ExpoDevice.osVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleIdentifier: Application.applicationId ?? '',
}
