/*
 * Draws one block as wide as the page, which is read on each render.
 */
import { usePageWidth } from '@/platform/size'
import { Spacing } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'
import { GhostLoader } from './GhostLoader'

/** The height of a banner with two lines of text. */
const TWO_LINES = 2 * Spacing.S + LineHeight.SMALL + LineHeight.EXTRA_SMALL + Spacing.XS

/**
 * The default applies only when the height is left out or undefined; a height of 0 is kept and
 * gives an empty box.
 */
export function GhostLoaderPromotionalBanner({ height = TWO_LINES }: { height?: number }) {
  const width = usePageWidth()
  return (
    <GhostLoader ghostLoaderTestId="ghost-loader-promotional-banner" width={width} height={height}>
      <GhostLoader.Rect width={width} height={height} />
    </GhostLoader>
  )
}
