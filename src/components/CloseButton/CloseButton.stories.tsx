/*
 * Shows the close button in the component catalogue, in the layout flow and positioned over its
 * parent's edge.
 */
import { action, boolean, group } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { CloseButton, type CloseButtonProps } from './CloseButton'

/**
 * No story passes `onPress`, so a press first runs the button's default of going back and then
 * logs `onClose`.
 */
const WrappedCloseButton = (props: CloseButtonProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <CloseButton onClose={action('onClose')} {...props} />
  </Screen>
)

group('Components|CloseButton')
  .add('default', () => <WrappedCloseButton inline />)
  .add('noInline', () => <WrappedCloseButton inline={false} />)
  .add('playground', () => <WrappedCloseButton inline={boolean('inline', true)} />)
