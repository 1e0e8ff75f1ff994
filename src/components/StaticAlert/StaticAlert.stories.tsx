/*
 * Shows the alert as information, as an error and while loading, plus a playground for its text
 * and loading state. The wrapper supplies a test id and a default message.
 */
import { boolean, group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { StaticAlert, StaticAlertType, type StaticAlertProps } from './StaticAlert'

/**
 * The spread comes last, so the playground's text replaces the default message.
 */
const WrappedStaticAlert = (props: StaticAlertProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <StaticAlert staticAlertTestId="storybook-test-id" text="Look here something is important" {...props} />
  </Screen>
)

group('Components|StaticAlert')
  .add('default', () => <WrappedStaticAlert />)
  .add('danger', () => <WrappedStaticAlert type={StaticAlertType.ERROR} />)
  .add('hideIcon', () => <WrappedStaticAlert />)
  .add('loading', () => <WrappedStaticAlert loading />)
  .add('playground', () => (
    <WrappedStaticAlert
      text={text('text', 'Look here something is important')}
      loading={boolean('loading', false)}
    />
  ))
