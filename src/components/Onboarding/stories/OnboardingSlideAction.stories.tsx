/*
 * Shows the slide's button in the catalogue by way of SampleAction, which supplies whatever props
 * a story leaves out.
 */
import { color, group, text } from '@catalogue'
import { View } from 'react-native'
import { Colours } from '@/theme/colours'
import { Screen } from '../../Screen/Screen'
import type { OnboardingSlideActionProps } from '../OnboardingSlideAction'
import { SampleAction } from './SampleAction'

const WrappedOnboardingSlideAction = (props: Partial<OnboardingSlideActionProps>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ flexDirection: 'row' }}>
      <SampleAction {...props} />
    </View>
  </Screen>
)

/**
 * A function, so that the control is read while a story renders and not once when the module
 * loads. Both stories use the same control name and starting colour.
 */
const background = () => color('background', Colours.BLUSH_50_TINT)

group('Components|Onboarding/OnboardingSlideAction')
  .add('default', () => <WrappedOnboardingSlideAction backgroundColor={background()} />)
  .add('playground', () => (
    <WrappedOnboardingSlideAction
      backgroundColor={background()}
      actionText={text('actionText', 'Set app tracking preferences')}
    />
  ))
