/*
 * Draws a row of six equal pills, as tall as the given container. The page width and viewport are
 * read while rendering, so they can't move to module constants.
 */
import { usePageWidth } from '@/platform/size'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { DeviceViewport, useViewportContext } from '@/theme/viewport'
import { GhostLoader } from './GhostLoader'

/** Outlines of pill-shaped chips; what goes beyond the window is cut off. */
export function GhostLoaderHorizontalScrollCategories({ containerSize }: { containerSize: number }) {
  const width = usePageWidth()
  // Pills are placed at steps of this width plus Spacing.S, so with 120 the third starts 240 and
  // two gaps after the first.
  const pillWidth = useViewportContext().deviceViewport === DeviceViewport.LARGE ? 180 : 120
  return (
    <GhostLoader
      ghostLoaderTestId="ghost-loader-horizontal-scroll-categories"
      width={width}
      height={containerSize}
    >
      {[0, 1, 2, 3, 4, 5].map((pill) => (
        <GhostLoader.Rect
          key={pill}
          x={SPACING_OUTSIDE + pill * (pillWidth + Spacing.S)}
          width={pillWidth}
          height={containerSize}
          rx={containerSize / 2}
        />
      ))}
    </GhostLoader>
  )
}
