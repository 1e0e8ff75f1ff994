import { View } from 'react-native'
import { GhostLoader } from '@/components/GhostLoader/GhostLoader'
import { BorderRadius, Spacing } from '@/theme/sizes'

type TextGhostProps = { width: `${number}%`; height: number }

/** Holds the place of a line of text that the product's answer brings. */
export const TextGhost = ({ width, height }: TextGhostProps) => (
  <View style={{ height, justifyContent: 'center' }}>
    <GhostLoader width="100%" height={height - Spacing.XS}>
      <GhostLoader.Rect width={width} height={height - Spacing.XS} rx={BorderRadius.SMALL} />
    </GhostLoader>
  </View>
)
