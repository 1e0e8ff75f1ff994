/*
 * Shows the banner in both variants, and once with controls for its variant and text.
 */
import { group, select, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { InAppNotification, type InAppNotificationProps } from './InAppNotification'

/**
 * The text is a fixed prop here instead of the provider's state, so the close button does not take
 * the banner away.
 */
const WrappedInAppNotification = (props: InAppNotificationProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <InAppNotification {...props} />
  </Screen>
)

const variants = { info: 'info', error: 'error' } as const

group('Components|InAppNotification')
  .add('default', () => <WrappedInAppNotification variant="info" notification="Look at me!" />)
  .add('error', () => <WrappedInAppNotification variant="error" notification="Something went wrong" />)
  .add('playground', () => (
    <WrappedInAppNotification
      variant={select('variant', 'info', variants)}
      notification={text('notification', 'Look at me!')}
    />
  ))
