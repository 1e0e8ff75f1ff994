/*
 * Presents the request button in its four states, disabled, and in a playground with controls.
 * Each story sets a status, directly or through the wrapper's default, so the button shows that
 * state and does not follow the outcome of its press handler.
 */
import { action, boolean, group, select, text } from '@catalogue'
import { View } from 'react-native'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { RequestButton, type RequestButtonProps } from './RequestButton'
import { AsyncStatus } from './useAsyncStatus'

/**
 * Gives the select control readable names for states that are plain numbers.
 */
const statuses = {
  idle: AsyncStatus.IDLE,
  loading: AsyncStatus.LOADING,
  failed: AsyncStatus.FAILED,
  success: AsyncStatus.SUCCESS,
}
/**
 * `as const` keeps the literal strings, so that a selected value fits the button's `type` prop.
 */
const types = ['primary', 'secondary', 'danger', 'error', 'seasonal'] as const
const sizes = ['regular', 'small'] as const

/**
 * The given props are spread last, so a story overrides only what it names. An explicit undefined
 * would override too, and for `status` it would let the button track its own presses.
 */
const WrappedRequestButton = (props: Partial<RequestButtonProps>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ paddingHorizontal: SPACING_OUTSIDE }}>
      <RequestButton
        onPress={action('onPress')}
        requestButtonTestId="storybook-test-id"
        buttonText="Click me!"
        failureText="Try again"
        successText="SUCCESS!"
        type="primary"
        size="regular"
        status={AsyncStatus.IDLE}
        disabled={false}
        {...props}
      />
    </View>
  </Screen>
)

group('Components|RequestButton')
  .add('default', () => <WrappedRequestButton />)
  .add('loading', () => <WrappedRequestButton status={AsyncStatus.LOADING} />)
  .add('failed', () => <WrappedRequestButton status={AsyncStatus.FAILED} />)
  .add('success', () => <WrappedRequestButton status={AsyncStatus.SUCCESS} />)
  .add('disabled', () => <WrappedRequestButton disabled />)
  .add('playground', () => (
    <WrappedRequestButton
      buttonText={text('buttonText', 'Click me!')}
      status={select<AsyncStatus>('status', AsyncStatus.IDLE, statuses)}
      failureText={text('failureText', 'Try again')}
      successText={text('successText', 'SUCCESS!')}
      type={select('type', 'primary', types)}
      disabled={boolean('disabled', false)}
      size={select('regular', 'regular', sizes)}
    />
  ))
