import { action, group, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { ErrorMessage, type ErrorMessageProps } from './ErrorMessage'

const WrappedErrorMessage = (props: ErrorMessageProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <ErrorMessage
      title="ERROR!"
      actionText="What you gonna do about it?"
      description="Something went terribly wrong"
      actionAccessibilityHint=""
      onAction={action('onAction')}
      {...props}
    />
  </Screen>
)

group('Components|ErrorMessage')
  .add('default', () => <WrappedErrorMessage />)
  .add('playground', () => (
    <WrappedErrorMessage
      title={text('title', 'ERROR!')}
      actionText={text('actionText', 'What you gonna do about it?')}
      description={text('description', 'Something went terribly wrong')}
    />
  ))
