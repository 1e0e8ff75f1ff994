import { useSafeAreaInsets } from 'react-native-safe-area-context'

/**
 * Returns the height of the status bar for a page's header. Where an iPad draws the buttons of the app's window over the
 * page, they are included, as the back arrow would be beneath them. A sheet starts below all that.
 */
export function useTopInset(): number {
  const { top } = useSafeAreaInsets()
  const withButtons = useSafeAreaInsets({ cornerAdaptation: 'vertical' }).top
  return top && Math.max(top, withButtons)
}
