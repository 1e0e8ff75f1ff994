/*
 * Catalogue stories for the guest prompt, in its idle and loading states.
 */
import { action, boolean, group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { GuestContinue } from './GuestContinue'

/**
 * The wrapper supplies the callback, so stories choose only the two flags. With loading on, there
 * is no link to press and the action cannot fire.
 */
const WrappedGuestContinue = (props: { loading: boolean; supportDarkMode: boolean }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GuestContinue onContinue={action('onContinue')} {...props} />
  </Screen>
)

group('Components|GuestContinue')
  .add('default', () => <WrappedGuestContinue loading={false} supportDarkMode={false} />)
  .add('loading', () => <WrappedGuestContinue loading supportDarkMode={false} />)
  .add('playground', () => (
    <WrappedGuestContinue
      loading={boolean('loading', false)}
      supportDarkMode={boolean('supportDarkMode', false)}
    />
  ))
