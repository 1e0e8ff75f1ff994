/*
 * Shows the empty state with its button, hidden, without its button, and with controls.
 */
import { action, boolean, group, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { NoResults, type NoResultsProps } from './NoResults'

/**
 * The props are spread last, so they replace the defaults above them. An explicit `undefined`
 * replaces them too, which is how the entry without a button works; leaving the props out would
 * bring the button back.
 */
const WrappedNoResults = (props: NoResultsProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <NoResults
      noResultsTestId="storybook-test-id"
      title="You failed!"
      text="Look mate, you gotta try again"
      ctaText="Try again loser!"
      onPressCta={action('onPressCta')}
      hidden={false}
      {...props}
    />
  </Screen>
)

group('Components|NoResults')
  .add('default', () => <WrappedNoResults />)
  .add('hidden', () => <WrappedNoResults hidden />)
  .add('noCta', () => <WrappedNoResults ctaText={undefined} onPressCta={undefined} />)
  .add('playground', () => (
    <WrappedNoResults
      ctaText={text('ctaText', 'Try again loser!')}
      title={text('title', 'You failed!')}
      text={text('text', 'Look mate, you gotta try again')}
      hidden={boolean('hidden', false)}
    />
  ))
