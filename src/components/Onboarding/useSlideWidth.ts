import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useWindowSize } from '@/platform/size'

/** What a screen has from side to side. It changes when the window does, and when a phone is turned. */
export function useSlideWidth(): number {
  const { left, right } = useSafeAreaInsets()
  return useWindowSize().width - left - right
}
