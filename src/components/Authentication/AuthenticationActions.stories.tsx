/*
 * Shows the authentication buttons in their different states: both present, one of them loading,
 * without the element below, and with a single button. The stories are put together by spreading
 * small prop objects, so a button is left out by not spreading its handler.
 */
import { action, boolean, group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { AuthenticationActions, type AuthenticationActionsProps } from './AuthenticationActions'

const WrappedAuthenticationActions = (props: AuthenticationActionsProps) => (
  <Screen analyticsName={null} screenTestId="storybook-authentication-actions-container">
    <AuthenticationActions {...props} />
  </Screen>
)

const signUp = { onPressSignUp: action('onPressSignUp') }
const login = { onPressLogin: action('onPressLogin') }
/**
 * The loading stories set one flag after spreading this object. Later props win, so only that
 * button shows its loader.
 */
const idle = { loginIsLoading: false, signUpIsLoading: false }
const tertiaryAction = (
  <Text textTestId="storybook-authentication-actions-tertiary-action">
    This where the tertiary action goes
  </Text>
)
const all = { ...signUp, ...login, tertiaryAction }

group('Components|Authentication/AuthenticationActions')
  .add('default', () => <WrappedAuthenticationActions {...idle} {...all} />)
  .add('loginIsLoading', () => <WrappedAuthenticationActions {...idle} {...all} loginIsLoading />)
  .add('signUpIsLoading', () => <WrappedAuthenticationActions {...idle} {...all} signUpIsLoading />)
  .add('noSecondaryAction', () => <WrappedAuthenticationActions {...idle} {...signUp} {...login} />)
  .add('noLoginButton', () => <WrappedAuthenticationActions {...idle} {...signUp} />)
  .add('noSignUpButton', () => <WrappedAuthenticationActions loginIsLoading={false} {...login} />)
  .add('playground', () => (
    <WrappedAuthenticationActions
      {...all}
      loginIsLoading={boolean('loginIsLoading', false)}
      signUpIsLoading={boolean('signUpIsLoading', false)}
    />
  ))
