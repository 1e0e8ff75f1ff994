/*
 * Swaps its children for a placeholder while `loading` is true, inside a wrapper that stays
 * mounted.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

type OverlayGhostLoaderProps = PropsWithChildren<{
  /**
   * Turning this on unmounts the children, so any state they hold is lost.
   */
  loading?: boolean
  /**
   * A rendered element, not a component type.
   */
  GhostLoaderComponent?: ReactNode
  containerStyles?: StyleProp<ViewStyle>
}>

/** The placeholder while it loads, then the content; never both. */
export const OverlayGhostLoader = ({
  loading,
  GhostLoaderComponent,
  containerStyles,
  children,
}: OverlayGhostLoaderProps) => (
  <View testID="overlay-ghost-loader" style={[{ flexGrow: 1, flexShrink: 0 }, containerStyles]}>
    {loading ? GhostLoaderComponent : children}
  </View>
)
