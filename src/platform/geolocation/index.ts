import type { GetPosition } from './types'

export const getPosition: GetPosition = async () => {
  const { Accuracy, getCurrentPositionAsync, getProviderStatusAsync } = await import('expo-location')
  const { gpsAvailable, networkAvailable } = await getProviderStatusAsync()
  // Without Google's location accuracy, Android would ask for it each time, and give no position after a "No thanks". The
  // GPS alone can find one too, but may be left off unless the position has to be exact.
  const hasOnlyGps = gpsAvailable && !networkAvailable
  const options = hasOnlyGps ? { mayShowUserSettingsDialog: false, accuracy: Accuracy.High } : {}
  const { latitude, longitude } = (await getCurrentPositionAsync(options)).coords
  return { latitude, longitude }
}
