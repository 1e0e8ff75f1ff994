/*
 * Shows the bare stars inside a padded Screen, once with a full rating and once with sliders for
 * fractions such as 3.7.
 */
import { group, number } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Stars } from './Stars'

/**
 * The props are spread last, so a story can replace the test id.
 */
const WrappedStars = (props: ComponentProps<typeof Stars>) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <Stars testID="storybook-test-id" {...props} />
  </Screen>
)

group('Components|Stars')
  .add('default', () => <WrappedStars rating={5} size={20} />)
  .add('playground', () => (
    <WrappedStars
      rating={number('rating', 5, { min: 0, max: 5, step: 0.1, slider: true })}
      size={number('size', 20)}
    />
  ))
