/*
 * Catalogue entries for `OverlaySheet`, open, closed and with controls. Every slot is filled with
 * a sample, so that page and sheet can both be seen in full.
 */
import { boolean, group, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { OverlaySheet, type OverlaySheetProps } from './OverlaySheet'

/**
 * The samples share one test ID; only their words tell the slots apart.
 */
const sample = (words: string) => <Text textTestId="storybook-test-id">{words}</Text>

/**
 * Props from a story replace the samples, except the children, which are written inside the
 * element and therefore win over the spread.
 */
const WrappedOverlaySheet = (props: OverlaySheetProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <OverlaySheet
      overlaySheetTestId="storybook-test-id"
      content={sample('Content goes here')}
      controls={sample('Controls goes here')}
      overlayHeaderRight={sample('Header right content here')}
      title="Title here"
      subtitle="Subtitle here"
      overlayTitle="Overlay title"
      {...props}
    >
      {sample('Children content here')}
    </OverlaySheet>
  </Screen>
)

// Switching `open` in the playground plays the slide in both directions.
group('Components|OverlaySheet')
  .add('default', () => <WrappedOverlaySheet open />)
  .add('closed', () => <WrappedOverlaySheet open={false} />)
  .add('playground', () => (
    <WrappedOverlaySheet
      title={text('title', 'Title here')}
      subtitle={text('subtitle', 'Subtitle here')}
      open={boolean('open', true)}
      overlayTitle={text('overlay', 'Overlay title')}
    />
  ))
