/*
 * The bar is Spacing.XS lower than the line and centred in it. It fills its box by "100%", as
 * repeating a width of "50%" would give a quarter.
 */
import { View } from 'react-native'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { GhostLoader } from './GhostLoader'

type TextGhostProps = { width: number | `${number}%`; height: number }

/** A placeholder for a line of text. */
export const TextGhost = ({ width, height }: TextGhostProps) => (
  <View style={{ height, justifyContent: 'center' }}>
    <GhostLoader width={width} height={height - Spacing.XS}>
      <GhostLoader.Rect width="100%" height={height - Spacing.XS} rx={BorderRadius.SMALL} />
    </GhostLoader>
  </View>
)
