/*
 * Shows the paragraph with its closing link, using a sentence long enough to wrap on a phone. The
 * side padding sits on the screen, which narrows the paragraph as a real page would.
 */
import { action, group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { MultilineTextLink } from './MultilineTextLink'

/**
 * Shared by both entries, as fixed text in one and as the control's starting value in the other.
 */
const words = 'Some really long piece of text here that will go multiline'

const WrappedMultilineTextLink = (props: { text: string; link: string }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <MultilineTextLink testID="storybook-test-id" onPress={action('onPress')} {...props} />
  </Screen>
)

group('Components|MultilineTextLink')
  .add('default', () => <WrappedMultilineTextLink text={words} link="Click me" />)
  .add('playground', () => (
    <WrappedMultilineTextLink text={text('text', words)} link={text('link', 'Click me')} />
  ))
