/*
 * Draws one block as wide as the page in place of the articles carousel while it loads.
 */
import { GhostLoader } from '@/components/GhostLoader/GhostLoader'
import { usePageWidth } from '@/platform/size'
import { LineHeight } from '@/theme/typeScale'

export function GhostLoaderTopArticles() {
  const width = usePageWidth()
  // The height grows with the page: a width of 400 gives 192 plus the heading's line height plus
  // 145.
  const height = 0.48 * width + LineHeight.HEADING_ONE + 145
  return (
    <GhostLoader ghostLoaderTestId="ghost-loader-top-articles" width={width} height={height}>
      <GhostLoader.Rect width={width} height={height} />
    </GhostLoader>
  )
}
