/*
 * Catalogue entries that show the circle checked, unchecked and with editable controls. Pressing
 * it changes nothing, as it only draws the state it is given.
 */
import { boolean, color, group, number } from '@catalogue'
import { Colours } from '@/theme/colours'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { Radio, type RadioProps } from '../Radio'

/**
 * All props are optional here because the wrapper supplies the required size, which an entry can
 * override.
 */
const WrappedRadio = (props: Partial<RadioProps>) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <Radio radioButtonTestId="storybook-test-id" size={20} color={Colours.INTERACTIVE_LIGHT} {...props} />
  </Screen>
)

group('Components|Radio')
  .add('default', () => <WrappedRadio checked />)
  .add('unChecked', () => <WrappedRadio checked={false} />)
  .add('playground', () => (
    <WrappedRadio
      size={number('size', 20)}
      color={color('color', Colours.INTERACTIVE_LIGHT)}
      checked={boolean('checked', true)}
    />
  ))
