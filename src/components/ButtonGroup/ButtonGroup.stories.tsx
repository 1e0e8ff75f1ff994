import { group } from '@catalogue'
import { FontStyle } from '@/theme/typeScale'
import { Button } from '../Button/Button'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { ButtonGroup } from './ButtonGroup'

const button = (label: string) => (
  <Button touchableTestId="storybook-test-id">
    <Text fontStyle={FontStyle.BUTTON} textTestId="storybook-test-id">
      {label}
    </Text>
  </Button>
)

group('Components|ButtonGroup').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <ButtonGroup testID="storybook-test-id">
      {button('First button')}
      {button('Second button')}
    </ButtonGroup>
  </Screen>
))
