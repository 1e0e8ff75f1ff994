/*
 * Shows two buttons in a group on a plain screen.
 */
import { group } from '@catalogue'
import { Button } from '../Button/Button'
import { Screen } from '../Screen/Screen'
import { ButtonGroup } from './ButtonGroup'

/**
 * The label goes in as `text`, so that `Button` renders it through its own `Text`.
 */
const button = (label: string) => (
  <Button touchableTestId="storybook-test-id" textTestId="storybook-test-id" text={label} />
)

group('Components|ButtonGroup').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <ButtonGroup testID="storybook-test-id">
      {button('First button')}
      {button('Second button')}
    </ButtonGroup>
  </Screen>
))
