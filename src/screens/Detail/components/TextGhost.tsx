import { View } from 'react-native'
import { GhostLoader } from '@/components/GhostLoader/GhostLoader'
import { BorderRadius, Spacing } from '@/theme/sizes'

type TextGhostProps = { width: `${number}%`; height: number }

/** A placeholder for a line of text while the product loads. */
export const TextGhost = ({ width, height }: TextGhostProps) => (
  <View style={{ height, justifyContent: 'center' }}>
    <GhostLoader width="100%" height={height - Spacing.XS}>
      <GhostLoader.Rect width={width} height={height - Spacing.XS} rx={BorderRadius.SMALL} />
    </GhostLoader>
  </View>
)
