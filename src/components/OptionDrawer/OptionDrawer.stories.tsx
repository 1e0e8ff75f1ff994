/*
 * Shows the option drawer in the catalogue: open, closed, and with its texts, options and request
 * status set by controls. The wrapper passes a full set of props and lets each story override some
 * of them.
 */
import { action, boolean, group, object, select, text } from '@catalogue'
import { AsyncStatus } from '../RequestButton/useAsyncStatus'
import { Screen } from '../Screen/Screen'
import { OptionDrawer, type OptionDrawerProps } from './OptionDrawer'

const options = [{ label: 'value 1', value: 'val-1' }]
/**
 * The keys are the names offered by the select control; the values are what the drawer receives.
 */
const statuses = {
  idle: AsyncStatus.IDLE,
  loading: AsyncStatus.LOADING,
  success: AsyncStatus.SUCCESS,
  failed: AsyncStatus.FAILED,
}

/**
 * Reports the call and answers false, which refuses the close. The stories set isOpen themselves,
 * and nothing here would turn it to false in response.
 */
const refuseToClose = () => {
  action('onClose')()
  return false
}

const WrappedOptionDrawer = (props: Partial<OptionDrawerProps>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <OptionDrawer
      onClose={refuseToClose}
      onSubmit={action('onClose')}
      title="Options here"
      submitText="Submit Me"
      isOpen
      value="option"
      options={options}
      loadingStatus={AsyncStatus.IDLE}
      {...props}
    />
  </Screen>
)

group('Components|OptionDrawer')
  .add('default', () => <WrappedOptionDrawer />)
  .add('closed', () => <WrappedOptionDrawer isOpen={false} />)
  .add('playground', () => (
    <WrappedOptionDrawer
      title={text('title', 'Options here')}
      submitText={text('submitText', 'Submit Me')}
      value={text('value', 'option')}
      isOpen={boolean('isOpen', true)}
      options={object('options', options)}
      loadingStatus={select<AsyncStatus>('loading', AsyncStatus.IDLE, statuses)}
    />
  ))
