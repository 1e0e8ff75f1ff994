/*
 * Draws one block over the full screen width, as the placeholder for an article's banner.
 */
import { screenSize } from '@/platform/size'
import { LineHeight } from '@/theme/typeScale'
import { GhostLoader } from './GhostLoader'

const { width } = screenSize()
/**
 * On a screen 400 wide, the first part is 240 / 1.25 = 192.
 */
const height = (0.6 * width) / 1.25 + LineHeight.HEADING_ONE

export const GhostLoaderArticleBanner = () => (
  <GhostLoader ghostLoaderTestId="ghost-loader-article-banner" width={width} height={height}>
    <GhostLoader.Rect width={width} height={height} />
  </GhostLoader>
)
