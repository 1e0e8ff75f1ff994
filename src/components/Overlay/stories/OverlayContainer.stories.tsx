/*
 * Catalogue entries that show `OverlayContainer` with its overlay on, off, or switched by a
 * control.
 */
import { boolean, group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { Text } from '../../Text/Text'
import { OverlayContainer } from '../OverlayContainer'

/**
 * The two texts have test IDs of their own, so the overlay can be told apart from what lies under
 * it.
 */
const WrappedOverlayContainer = ({ showOverlay }: { showOverlay: boolean }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <OverlayContainer
      overlayContainerTestId="storybook-test-id"
      showOverlay={showOverlay}
      overlay={<Text textTestId="mock-overlay">The content that is shown in the overlay</Text>}
    >
      <Text textTestId="mock-child">The content that sits underneath the overlay</Text>
    </OverlayContainer>
  </Screen>
)

// The control starts at true, so the playground first looks like `default`.
group('Components|Overlay/OverlayContainer')
  .add('default', () => <WrappedOverlayContainer showOverlay />)
  .add('hideOverlay', () => <WrappedOverlayContainer showOverlay={false} />)
  .add('playground', () => <WrappedOverlayContainer showOverlay={boolean('showOverlay', true)} />)
