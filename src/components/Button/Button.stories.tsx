/*
 * Registers stories for the button's looks and states, plus a playground whose controls set them
 * by hand. All of them pass through one wrapper, which supplies defaults and a label.
 */
import { action, boolean, group, number, select, text } from '@catalogue'
import { View } from 'react-native'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { Button, type ButtonProps } from './Button'

/**
 * `as const` keeps the literal values, where a plain array would widen them to `string`.
 */
const types = ['primary', 'secondary', 'danger', 'error', 'seasonal'] as const
const sizes = ['regular', 'small'] as const

/**
 * The label is a child and not the `text` prop, so the button renders it as it is, without adding
 * its own text colour.
 */
const label = (words: string) => (
  <Text fontStyle={FontStyle.BUTTON} textTestId="storybook-test-id">
    {words}
  </Text>
)

/**
 * The spread comes after the defaults, so a story can override them. The type is `primary` here
 * unless a story says otherwise, while the button itself falls back to `secondary`. Children
 * passed in replace the sample label.
 */
const WrappedButton = (props: ButtonProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ paddingHorizontal: SPACING_OUTSIDE }}>
      <Button
        type="primary"
        activeOpacity={0.6}
        touchableTestId="storybook-test-id"
        onPress={action('onPress')}
        {...props}
      >
        {props.children ?? label('Click Me')}
      </Button>
    </View>
  </Screen>
)

// `showLoader` also disables the button, and the spinner takes the label's place.
group('Components|Button')
  .add('default', () => <WrappedButton />)
  .add('secondary', () => <WrappedButton type="secondary" />)
  .add('danger', () => <WrappedButton type="danger" />)
  .add('error', () => <WrappedButton type="error" />)
  .add('seasonal', () => <WrappedButton type="seasonal" />)
  .add('disabled', () => <WrappedButton disabled />)
  .add('showLoader', () => <WrappedButton showLoader />)
  .add('small', () => <WrappedButton size="small" />)
  .add('playground', () => (
    <WrappedButton
      type={select('type', 'primary', types)}
      size={select('size', 'regular', sizes)}
      disabled={boolean('disabled', false)}
      showLoader={boolean('showLoader', false)}
      activeOpacity={number('activeOpacity', 0.6)}
      reportEvent={boolean('reportEvent', false)}
    >
      {label(text('buttonText', 'Click Me'))}
    </WrappedButton>
  ))
