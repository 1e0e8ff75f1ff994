import { screenSize } from '@/platform/size'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { GhostLoader } from './GhostLoader'

const height = screenSize().width / 4

/** Two cards of the box's full width, one below the other, the first of them at `top`. */
export const TwoCards = ({ top, ghostLoaderTestId }: { top: number; ghostLoaderTestId: string }) => (
  <GhostLoader ghostLoaderTestId={ghostLoaderTestId} width="100%" height={2 * height + 2 * Spacing.M}>
    <GhostLoader.Rect y={top} width="100%" height={height} rx={BorderRadius.MEDIUM} />
    <GhostLoader.Rect y={top + height + Spacing.M} width="100%" height={height} rx={BorderRadius.MEDIUM} />
  </GhostLoader>
)
