/*
 * Draws one block over the screen's full width, in a height that the caller must give.
 */
import { screenSize } from '@/platform/size'
import { GhostLoader } from './GhostLoader'

const { width } = screenSize()

export const GhostLoaderLeaflineBanner = ({ height }: { height: number }) => (
  <GhostLoader ghostLoaderTestId="ghost-loader-leafline-banner" width={width} height={height}>
    <GhostLoader.Rect width={width} height={height} />
  </GhostLoader>
)
