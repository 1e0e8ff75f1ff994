/*
 * Draws a single block that fills its box, for loaders that need no inner outline. The width falls
 * back to that of the screen.
 */
import { screenSize } from '@/platform/size'
import { GhostLoader } from './GhostLoader'

const screenWidth = screenSize().width

type GhostLoaderBasicRectangleProps = { height: number; width?: number }

export const GhostLoaderBasicRectangle = ({
  height,
  width = screenWidth,
}: GhostLoaderBasicRectangleProps) => (
  <GhostLoader ghostLoaderTestId="ghost-loader-basic-rectangle" width={width} height={height}>
    <GhostLoader.Rect width={width} height={height} />
  </GhostLoader>
)
