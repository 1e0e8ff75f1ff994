import { action, boolean, group, select, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Screen } from '../Screen/Screen'
import { TextLink, type TextLinkProps } from './TextLink'

const fontStyles = {
  HEADING_ONE: FontStyle.HEADING_ONE,
  HEADING_TWO: FontStyle.HEADING_TWO,
  HEADING_THREE: FontStyle.HEADING_THREE,
  HEADING_FOUR: FontStyle.HEADING_FOUR,
  HEADING_FIVE: FontStyle.HEADING_FIVE,
  EXTRA_LARGE: FontStyle.EXTRA_LARGE,
  LARGE: FontStyle.LARGE,
  MEDIUM: FontStyle.MEDIUM,
  SMALL: FontStyle.SMALL,
  EXTRA_SMALL: FontStyle.EXTRA_SMALL,
  BODY: FontStyle.BODY,
  BUTTON: FontStyle.BUTTON,
  LINK: FontStyle.LINK,
}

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
