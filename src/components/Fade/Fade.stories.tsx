import { boolean, group, number } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { Fade } from './Fade'

const WrappedFade = (props: ComponentProps<typeof Fade>) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <Fade leadingDuration={300} trailingDuration={300} delay={20} {...props}>
      <Text textTestId="storybook-test-id">The faded content goes here</Text>
    </Fade>
  </Screen>
)

group('Components|Fade')
  .add('default', () => <WrappedFade visible />)
  .add('hide', () => <WrappedFade visible={false} />)
  .add('playground', () => (
    <WrappedFade
      visible={boolean('visible', true)}
      trailingDuration={number('trailing', 300)}
      leadingDuration={number('leading', 300)}
      delay={number('delay', 20)}
    />
  ))
