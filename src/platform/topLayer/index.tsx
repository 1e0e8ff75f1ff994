import { Platform } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import type { TopLayerProps } from './types'

/**
 * For what must be seen whatever is open. An iPhone shows sheets and other windows above all of the app; what is
 * mounted in here after such a window lies above that one too. So mount it with what it shows. Presses beside that go
 * through.
 */
export const TopLayer = ({ isModal = false, children }: TopLayerProps) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{children}</FullWindowOverlay>
  ) : (
    children
  )
