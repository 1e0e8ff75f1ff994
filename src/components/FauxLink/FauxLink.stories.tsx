/*
 * Catalogue entries for the link-like button: plain, disabled, with the icon after the text, and
 * with editable props. They share one wrapper that supplies an icon, a text and a press handler.
 */
import { action, boolean, group, text } from '@catalogue'
import { Colours } from '@/theme/colours'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { EnvelopeIcon } from '../icons/EnvelopeIcon'
import { Screen } from '../Screen/Screen'
import { FauxLink, type FauxLinkProps } from './FauxLink'

/**
 * The story's props are spread last, so they win over the defaults: `disabled` on a story replaces
 * `disabled={false}`, and a story without props keeps "Click me!".
 */
const WrappedFauxLink = (props: FauxLinkProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <FauxLink
      icon={<EnvelopeIcon color={Colours.INTERACTIVE_DARK} size={25} />}
      text="Click me!"
      fauxLinkTestId="storybook-test-id"
      onPress={action('onPress')}
      disabled={false}
      iconReversed={false}
      {...props}
    />
  </Screen>
)

group('Components|FauxLink')
  .add('default', () => <WrappedFauxLink />)
  .add('disabled', () => <WrappedFauxLink disabled />)
  .add('iconReversed', () => <WrappedFauxLink iconReversed />)
  .add('playground', () => (
    <WrappedFauxLink
      disabled={boolean('disabled', false)}
      iconReversed={boolean('iconReversed', false)}
      text={text('text', 'Click me!')}
    />
  ))
