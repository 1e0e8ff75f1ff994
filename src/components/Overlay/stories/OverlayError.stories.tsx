/*
 * Catalogue entries for `OverlayError` with the notice shown, hidden, or edited through controls.
 */
import { boolean, group, text } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { Text } from '../../Text/Text'
import { OverlayError, type OverlayErrorProps } from '../OverlayError'

/**
 * The spread follows the sample props, so a story overrides only what it passes:
 * `showError={false}` hides the notice and leaves the sample texts in place.
 */
const WrappedOverlayError = (props: OverlayErrorProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <OverlayError
      overlayErrorTestId="storybook-test-id"
      title="It broked"
      message="Something went wrong, idiot"
      ctaText="Do something about this error"
      showError
      {...props}
    >
      <Text textTestId="storybook-test-id">Some content underneath</Text>
    </OverlayError>
  </Screen>
)

// The controls start from the wrapper's own sample texts, which are repeated here and must be
// changed together.
group('Components|Overlay/OverlayError')
  .add('default', () => <WrappedOverlayError />)
  .add('hideError', () => <WrappedOverlayError showError={false} />)
  .add('playground', () => (
    <WrappedOverlayError
      title={text('title', 'It broked')}
      ctaText={text('ctaText', 'Do something about this error')}
      message={text('message', 'Something went wrong, idiot')}
      showError={boolean('showError', true)}
    />
  ))
