/*
 * Shows the action drawer in the component catalogue, open, closed and switchable. The wrapper
 * supplies sample content and children, while each story chooses the open state and what the close
 * handler returns.
 */
import { action, boolean, group } from '@catalogue'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { ContentActionDrawer } from './ContentActionDrawer'

/**
 * The open state comes from the story alone, so closing is logged but does not change
 * `isDrawerOpen`.
 */
const WrappedContentActionDrawer = ({ isDrawerOpen, answer }: { isDrawerOpen: boolean; answer: boolean }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <ContentActionDrawer
      drawerTestId="storybook-test-id"
      isDrawerOpen={isDrawerOpen}
      onCloseDrawer={() => {
        // `action` gives a function, which is called at once to log the close without arguments.
        // The handler then still has to return its answer to the drawer.
        action('onCloseDrawer')()
        return answer
      }}
      content={
        <Text
          textTestId="storybook-test-id"
          style={{ paddingHorizontal: SPACING_OUTSIDE, paddingBottom: Spacing.M }}
        >
          The content goes here
        </Text>
      }
    >
      <Text textTestId="storybook-test-id" style={{ paddingHorizontal: SPACING_OUTSIDE }}>
        The children goes here
      </Text>
    </ContentActionDrawer>
  </Screen>
)

group('Components|ContentActionDrawer')
  .add('default', () => <WrappedContentActionDrawer isDrawerOpen answer />)
  .add('isClosed', () => <WrappedContentActionDrawer isDrawerOpen={false} answer={false} />)
  .add('playground', () => <WrappedContentActionDrawer isDrawerOpen={boolean('isDrawerOpen', true)} answer />)
