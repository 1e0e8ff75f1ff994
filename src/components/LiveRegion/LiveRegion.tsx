import type { ComponentProps } from 'react'
import { View } from 'react-native'

/**
 * A place where texts appear that Android and browsers read out by themselves. iPhones have no such regions, so call
 * `useAnnouncement` beside it.
 */
export const LiveRegion = (props: ComponentProps<typeof View>) => (
  // Without `collapsable`, Android removes this view, or puts its texts beside it, and reads nothing.
  // eslint-disable-next-line no-restricted-syntax -- this is what takes its place
  <View collapsable={false} accessibilityLiveRegion="polite" {...props} />
)
