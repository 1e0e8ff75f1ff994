/*
 * Draws an optional title bar above a row of six image tiles. The box's height adds up the title,
 * the tiles and a gap of Spacing.M both above and below the tiles.
 */
import { usePageWidth } from '@/platform/size'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'
import { DeviceViewport, useViewportContext } from '@/theme/viewport'
import { GhostLoader } from './GhostLoader'

type GhostLoaderHorizontalScrollImagesProps = {
  /** Height of the tiles. */
  containerSize: number
  /**
   * Shown unless the caller passes false.
   */
  showTitle?: boolean
}

/** Tiles beyond the window are cut off. */
export function GhostLoaderHorizontalScrollImages(props: GhostLoaderHorizontalScrollImagesProps) {
  const { containerSize, showTitle = true } = props
  const width = usePageWidth()
  const tileWidth = useViewportContext().deviceViewport === DeviceViewport.LARGE ? 180 : 120
  // Without a title this is 0, so the tiles move up and the box shrinks by the same amount. The
  // tiles' top and the box's height both use it and must stay in step.
  const title = showTitle ? LineHeight.HEADING_TWO : 0
  return (
    <GhostLoader
      ghostLoaderTestId="ghost-loader-horizontal-scroll-images"
      width={width}
      height={2 * Spacing.M + title + containerSize}
    >
      {showTitle && (
        <GhostLoader.Rect x={SPACING_OUTSIDE} width={width - 2 * SPACING_OUTSIDE} height={title} />
      )}
      {[0, 1, 2, 3, 4, 5].map((tile) => (
        <GhostLoader.Rect
          key={tile}
          x={SPACING_OUTSIDE + tile * (tileWidth + Spacing.S)}
          y={Spacing.M + title}
          width={tileWidth}
          height={containerSize}
          rx={containerSize / 8}
        />
      ))}
    </GhostLoader>
  )
}
