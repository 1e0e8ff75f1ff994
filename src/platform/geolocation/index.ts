import type { GetPosition } from './types'

export const getPosition: GetPosition = async () => {
  const { getCurrentPositionAsync } = await import('expo-location')
  const { latitude, longitude } = (await getCurrentPositionAsync()).coords
  return { latitude, longitude }
}
