import { Platform } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import type { TopLayerProps } from './types'

/**
 * Shows its children above whatever is open. iOS puts sheets and other windows above the whole app, and this layer
 * covers only those opened before it was mounted, so mount it together with its content. Presses beside the content
 * pass through.
 */
export const TopLayer = ({ isModal = false, children }: TopLayerProps) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{children}</FullWindowOverlay>
  ) : (
    children
  )
