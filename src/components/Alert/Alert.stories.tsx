/*
 * Shows the alert in the catalogue as open, as hidden and with editable texts. The wrapper
 * supplies a title and a message that a story can replace.
 */
import { boolean, group, text } from '@catalogue'
import { Button } from '../Button/Button'
import { ButtonGroup } from '../ButtonGroup/ButtonGroup'
import { Screen } from '../Screen/Screen'
import { Alert, type AlertProps } from './Alert'

/**
 * The props are spread last, so a story's own title or message wins over the defaults.
 */
const WrappedAlert = (props: AlertProps) => (
  <Screen analyticsName={null} screenTestId="storybook-alert-container">
    <Alert alertTestId="storybook-alert" title="Alert!" message="Look over here!" {...props} />
  </Screen>
)

/**
 * One element shared by the stories that show buttons; the hidden story passes none.
 */
const buttons = (
  <ButtonGroup>
    <Button
      touchableTestId="storybook-alert-action"
      textTestId="storybook-alert-action-text"
      text="This is the child"
    />
  </ButtonGroup>
)

group('Components|Alert')
  .add('default', () => <WrappedAlert show>{buttons}</WrappedAlert>)
  .add('show', () => <WrappedAlert show>{buttons}</WrappedAlert>)
  .add('hide', () => <WrappedAlert show={false} />)
  .add('playground', () => (
    <WrappedAlert
      title={text('title', 'Alert!')}
      message={text('message', 'Look over here!')}
      show={boolean('show', true)}
    >
      {buttons}
    </WrappedAlert>
  ))
