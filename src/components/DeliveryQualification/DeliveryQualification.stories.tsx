import { group, number, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { DeliveryQualification, type DeliveryQualificationProps } from './DeliveryQualification'

const message = 'FREE DELIVERY FOR EVERYONE!'

const WrappedDeliveryQualification = (props: DeliveryQualificationProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <DeliveryQualification {...props} />
  </Screen>
)

group('Components|DeliveryQualification')
  .add('default', () => <WrappedDeliveryQualification message={message} percentage={80} />)
  .add('playground', () => (
    <WrappedDeliveryQualification message={text('message', message)} percentage={number('percentage', 80)} />
  ))
