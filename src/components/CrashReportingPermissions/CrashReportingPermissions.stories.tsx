/*
 * Shows the crash reporting question in the component catalogue and logs either answer.
 */
import { action, group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { CrashReportingPermissions } from './CrashReportingPermissions'

group('Components|CrashReportingPermissions').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <CrashReportingPermissions onApprove={action('onApprove')} onReject={action('onReject')} />
  </Screen>
))
