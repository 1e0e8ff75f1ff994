import { useWindowSize } from '@/platform/size'
import { fontScaleLimit, FontStyle } from './typeScale'

/** Whether the window is so narrow and its text so large that a long word needs most of a line. */
export function useIsCramped(): boolean {
  const { width, fontScale } = useWindowSize()
  return width / Math.min(fontScale, fontScaleLimit(FontStyle.BODY)) < 240
}
