import { Platform, Share as Sheet } from 'react-native'
import type { Share } from './types'

export const share: Share = async ({ message = '', url, title }) => {
  // Android's share sheet ignores `url`, so the address goes into the message.
  const isInText = Platform.OS === 'android' || !url
  await Sheet.share(
    isInText
      ? { title, message: [message, url].filter(Boolean).join(' ') }
      : { title, message: message || undefined, url },
  )
  return 'shown'
}
