/*
 * Draws a row of four ghost tiles while the selling points load, wider on large viewports.
 */
import { GhostLoader } from '@/components/GhostLoader/GhostLoader'
import { usePageWidth } from '@/platform/size'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { DeviceViewport, useViewportContext } from '@/theme/viewport'

/** Outlines of tiles; what goes beyond the window is cut off. */
export function GhostLoaderHorizontalScrollCategories({ containerSize }: { containerSize: number }) {
  const width = usePageWidth()
  // Tiles start one tile width plus Spacing.S apart. At 200 wide, the third starts at
  // SPACING_OUTSIDE + 400 + 2 * Spacing.S. The tile width and this gap both enter the position, so
  // a change to either moves the later tiles.
  const tileWidth = useViewportContext().deviceViewport === DeviceViewport.LARGE ? 320 : 200
  return (
    <GhostLoader ghostLoaderTestId="ghost-loader-usps" width={width} height={containerSize}>
      {[0, 1, 2, 3].map((tile) => (
        <GhostLoader.Rect
          key={tile}
          x={SPACING_OUTSIDE + tile * (tileWidth + Spacing.S)}
          width={tileWidth}
          height={containerSize}
          rx={10}
        />
      ))}
    </GhostLoader>
  )
}
