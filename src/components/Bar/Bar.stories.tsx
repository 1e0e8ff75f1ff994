/*
 * Shows `Bar` with fixed values and with adjustable ones. In the default story a full bar is as
 * long as the window is wide, so 20 percent fills a fifth of it, and a duration of 0 skips the
 * growth.
 */
import { color, group, number } from '@catalogue'
import { windowSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { Screen } from '../Screen/Screen'
import { Bar, type BarProps } from './Bar'

/**
 * Read once when the module loads, so later changes of the window's size are not followed.
 */
const { width } = windowSize()

const WrappedBar = (props: BarProps) => (
  <Screen analyticsName={null} screenTestId="storybook-bar-container">
    <Bar testID="storybook-bar" {...props} />
  </Screen>
)

group('Components|Bar')
  .add('default', () => (
    <WrappedBar percent={20} maxWidth={width} height={20} color={Colours.BRAND_PRIMARY} duration={0} />
  ))
  .add('playground', () => (
    <WrappedBar
      percent={number('percent', 20)}
      maxWidth={number('maxWidth', width)}
      height={number('height', 20)}
      duration={number('duration', 0)}
      color={color('color', Colours.BRAND_PRIMARY)}
    />
  ))
