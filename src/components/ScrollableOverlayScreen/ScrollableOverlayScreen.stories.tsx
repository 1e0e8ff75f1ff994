/*
 * Two stories mount the overlay screen with plain text in its header, its action slot and its
 * body. A shared wrapper fixes those slots and the test id, so that a story supplies only the two
 * titles: one passes constants, and the other reads them from the catalogue's text controls.
 */
import { group, text } from '@catalogue'
// eslint-disable-next-line no-restricted-imports -- plain on purpose: shows what a caller's own texts look like
import { Text } from 'react-native'
import { ScrollableOverlayScreen } from './ScrollableOverlayScreen'

const sample = (words: string) => <Text testID="mock-child">{words}</Text>

const WrappedScrollableOverlayScreen = (props: { title: string; overlayTitle: string }) => (
  <ScrollableOverlayScreen
    analyticsName={null}
    scrollableOverlayScreenTestId="storybook-test-id"
    header={sample('Header content here')}
    actionHeaderRight={sample('Action header right content')}
    {...props}
  >
    {sample('Children content here')}
  </ScrollableOverlayScreen>
)

group('Components|ScrollableOverlayScreen')
  .add('default', () => (
    <WrappedScrollableOverlayScreen overlayTitle="Some overlay title" title="Some title" />
  ))
  .add('playground', () => (
    <WrappedScrollableOverlayScreen
      overlayTitle={text('overlayTitle', 'Some overlay title')}
      title={text('title', 'Some title')}
    />
  ))
