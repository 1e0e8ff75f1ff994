import { GhostLoader } from '@/components/GhostLoader/GhostLoader'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'

const lines = [
  { width: '25%', height: LineHeight.EXTRA_SMALL },
  { width: '45%', height: LineHeight.EXTRA_SMALL },
  { width: '35%', height: LineHeight.MEDIUM },
] as const
const STEP = LineHeight.EXTRA_SMALL + Spacing.S

/** A placeholder for the key facts and the price, shown when the product was opened by a link. */
export const InformationGhost = () => (
  <GhostLoader width="100%" height={2 * STEP + LineHeight.MEDIUM}>
    {lines.map((line, index) => (
      <GhostLoader.Rect key={index} y={index * STEP} rx={BorderRadius.SMALL} {...line} />
    ))}
    <GhostLoader.Rect x="80%" width="20%" height={LineHeight.EXTRA_LARGE} rx={BorderRadius.SMALL} />
  </GhostLoader>
)
