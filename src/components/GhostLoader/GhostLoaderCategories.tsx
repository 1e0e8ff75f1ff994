import { usePageWidth } from '@/platform/size'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'
import { GhostLoader } from './GhostLoader'

/** This equals the height of a card, so that the list does not shift when the cards arrive. */
const height = LineHeight.CTA + 2 * Spacing.S

/** Outlines of category cards; what goes beyond the window is cut off. */
export function GhostLoaderCategories() {
  const width = usePageWidth()
  return (
    <GhostLoader ghostLoaderTestId="ghost-loader-categories" width={width} height={height}>
      {[0, 1, 2, 3].map((card) => (
        <GhostLoader.Rect
          key={card}
          x={SPACING_OUTSIDE + card * (width / 4 + Spacing.M)}
          width={width / 4}
          height={height}
          rx={BorderRadius.MEDIUM}
        />
      ))}
    </GhostLoader>
  )
}
