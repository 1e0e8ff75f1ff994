import { group, text } from '@catalogue'
import { Text } from '../Text/Text'
import { AuthenticationScreen, type AuthenticationScreenProps } from './AuthenticationScreen'

const WrappedAuthenticationScreen = (props: Partial<AuthenticationScreenProps>) => (
  <AuthenticationScreen
    analyticsName={null}
    authScreenTestId="storybook-authentication-screen"
    title="Screen title"
    {...props}
  >
    <Text>This is where the content goes</Text>
  </AuthenticationScreen>
)

const footer = <Text>This is where the footer goes</Text>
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
