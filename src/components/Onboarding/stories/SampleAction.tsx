/*
 * Gives the stories an action button that is complete without any props; those that are passed
 * override the defaults, because they are spread last.
 */
import { Colours } from '@/theme/colours'
import { OnboardingSlideAction, type OnboardingSlideActionProps } from '../OnboardingSlideAction'

export const SampleAction = (props: Partial<OnboardingSlideActionProps>) => (
  <OnboardingSlideAction
    actionText="Set app tracking preferences"
    actionAccessibilityLabel=""
    actionAccessibilityHint=""
    backgroundColor={Colours.BLUSH_50_TINT}
    onboardingSlideActionTestId="onboarding-slide-att"
    onPress={() => console.log('do something')}
    {...props}
  />
)
