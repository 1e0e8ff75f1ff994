import { portraitWidth } from '@/platform/size'
import { ViewportSize } from './viewport'

const width = portraitWidth()
const factor =
  width >= ViewportSize.LARGE
    ? 1.4
    : width >= ViewportSize.MEDIUM
      ? 1.2
      : width > ViewportSize.SMALL
        ? 1
        : 0.9

/** Scales a size by the window size at startup. The factor never changes afterwards, even on rotation. */
export const normalizeSize = (size: number): number => size * factor
