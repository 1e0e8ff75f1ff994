import { GhostLoader } from '@/components/GhostLoader/GhostLoader'
import { useWindowSize } from '@/platform/size'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'

const CHIP = LineHeight.SMALL + 2 * Spacing.S + Spacing.S

/**
 * A placeholder for the content that has to be loaded: a row of variants and some text. It is as high as the window, so
 * that whatever follows it moves off screen.
 */
export function PageGhost() {
  const { width, height } = useWindowSize()
  const line = width - 2 * SPACING_OUTSIDE
  const text = LineHeight.HEADING_FOUR + CHIP + 2 * Spacing.M
  return (
    <GhostLoader ghostLoaderTestId="detail-ghost-loader" width={width} height={height}>
      <GhostLoader.Rect
        x={SPACING_OUTSIDE}
        width={line / 4}
        height={LineHeight.MEDIUM}
        rx={BorderRadius.SMALL}
      />
      {[0, 1, 2].map((chip) => (
        <GhostLoader.Rect
          key={chip}
          x={SPACING_OUTSIDE + chip * (line / 4 + Spacing.S)}
          y={LineHeight.HEADING_FOUR}
          width={line / 4}
          height={CHIP}
          rx={BorderRadius.MEDIUM}
        />
      ))}
      {[1, 0.9, 0.95, 0.6].map((share, index) => (
        <GhostLoader.Rect
          key={index}
          x={SPACING_OUTSIDE}
          y={text + index * LineHeight.LARGE}
          width={share * line}
          height={LineHeight.EXTRA_SMALL}
          rx={BorderRadius.SMALL}
        />
      ))}
    </GhostLoader>
  )
}
