/*
 * Shows the authentication screen with and without a footer and an error. One helper makes the
 * sample texts for both the content and the footer, and the wrapper supplies defaults that a story
 * can override.
 */
import { group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Text } from '../Text/Text'
import { AuthenticationScreen, type AuthenticationScreenProps } from './AuthenticationScreen'

const sample = (words: string) => (
  <Text textTestId="storybook-authentication-screen-children" style={{ paddingHorizontal: SPACING_OUTSIDE }}>
    {words}
  </Text>
)

/**
 * The content stands between the tags, so it wins over any `children` in the spread props.
 */
const WrappedAuthenticationScreen = (props: Partial<AuthenticationScreenProps>) => (
  <AuthenticationScreen
    analyticsName={null}
    authScreenTestId="storybook-authentication-screen"
    title="Screen title"
    {...props}
  >
    {sample('The screen content goes here')}
  </AuthenticationScreen>
)

const footer = sample('The footer content goes here')
/**
 * Also the starting value of the playground's control. An empty text there hides the message.
 */
const error = 'Something went wrong'

group('Components|Authentication/AuthenticationScreen')
  .add('default', () => <WrappedAuthenticationScreen footer={footer} error={error} />)
  .add('noError', () => <WrappedAuthenticationScreen footer={footer} />)
  .add('noFooter', () => <WrappedAuthenticationScreen />)
  .add('playground', () => (
    <WrappedAuthenticationScreen
      title={text('title', 'Screen title')}
      error={text('error', error)}
      footer={footer}
    />
  ))
