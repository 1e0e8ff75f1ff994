import { Platform } from 'react-native'

/**
 * Removes the number that push messages put on an iPhone's icon. Android counts the messages that are still on display,
 * and needs no help.
 */
export async function clearIconBadge(): Promise<void> {
  if (Platform.OS !== 'ios') return
  // The library is big, and the first screen does not need it.
  const { setBadgeCountAsync } = await import('expo-notifications')
  await setBadgeCountAsync(0)
}
