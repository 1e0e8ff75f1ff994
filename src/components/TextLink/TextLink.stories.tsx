/*
 * Registers two catalogue entries for the text link, one with fixed props and one whose texts,
 * font style and disabled state come from controls. Both draw through one wrapper that supplies
 * the screen.
 */
import { action, boolean, group, select, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Screen } from '../Screen/Screen'
import { TextLink, type TextLinkProps } from './TextLink'

/**
 * The rest pattern keeps these three styles out of the picker.
 */
const { HEADING_SIX: _six, CTA: _cta, LINK_SMALL: _small, ...fontStyles } = FontStyle

/**
 * The spread comes last, so a story can replace the test id or the logged handler.
 */
const WrappedTextLink = (props: TextLinkProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <TextLink textLinkTestID="storybook-test-id" onPressLink={action('onPressLink')} {...props} />
  </Screen>
)

group('Components|TextLink')
  .add('default', () => <WrappedTextLink text="Click this " linkText="link" disabled={false} />)
  .add('playground', () => (
    <WrappedTextLink
      linkText={text('linkText', 'link')}
      text={text('text', 'Click this ')}
      disabled={boolean('disabled', false)}
      fontStyle={select<FontStyle>('fontStyle', FontStyle.HEADING_THREE, fontStyles)}
    />
  ))
