/*
 * Draws one rounded block across the parent's full width; the caller sets the height and may
 * change the corner radius.
 */
import { GhostLoader } from './GhostLoader'

type GhostLoaderBasicRoundedRectangleProps = { height: number; rx?: number }

export const GhostLoaderBasicRoundedRectangle = ({
  height,
  rx = 16,
}: GhostLoaderBasicRoundedRectangleProps) => (
  <GhostLoader ghostLoaderTestId="ghost-loader-basic-rectangle" width="100%" height={height}>
    <GhostLoader.Rect width="100%" height={height} rx={rx} />
  </GhostLoader>
)
