/*
 * Catalogue entries for `OverlayLoader` while loading, when idle, and with controls for its state
 * and opacity.
 */
import { boolean, group, number } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { Text } from '../../Text/Text'
import { OverlayLoader, type OverlayLoaderProps } from '../OverlayLoader'

/**
 * The opacity of 0.6 holds unless a story passes its own, because the spread comes later.
 */
const WrappedOverlayLoader = (props: OverlayLoaderProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <OverlayLoader opacity={0.6} overlayLoaderTestId="storybook-test-id" {...props}>
      <Text textTestId="storybook-test-id">Some content that needs loading content</Text>
    </OverlayLoader>
  </Screen>
)

// The playground starts at true and 0.6, which matches `default`.
group('Components|Overlay/OverlayLoader')
  .add('default', () => <WrappedOverlayLoader loading />)
  .add('notLoading', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <WrappedOverlayLoader loading={false} />
    </Screen>
  ))
  .add('playground', () => (
    <WrappedOverlayLoader loading={boolean('loading', true)} opacity={number('opacity', 0.6)} />
  ))
