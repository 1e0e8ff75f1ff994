/*
 * Draws the action of an onboarding slide as a Button with a Text label inside it, and keeps no
 * state of its own. One test id serves as the stem of two: "onboarding-slide-att" gives
 * "onboarding-slide-att-touchable" for the button and "onboarding-slide-att-touchable-label" for
 * its text. Label and spinner share one fixed colour, so a caller's backgroundColor has to
 * contrast with it.
 */
import { Colours } from '@/theme/colours'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Button } from '../Button/Button'
import { Text } from '../Text/Text'

export type OnboardingSlideActionProps = {
  actionText: string
  actionAccessibilityLabel: string
  actionAccessibilityHint: string
  backgroundColor: string
  onPress(): void
  loading?: boolean
  onboardingSlideActionTestId: string
}

/** The button across the foot of a slide. */
export const OnboardingSlideAction = (props: OnboardingSlideActionProps) => (
  <Button
    touchableTestId={`${props.onboardingSlideActionTestId}-touchable`}
    accessibilityLabel={props.actionAccessibilityLabel}
    accessibilityHint={props.actionAccessibilityHint}
    showLoader={props.loading}
    spinnerColour={Colours.BODY}
    onPress={props.onPress}
    style={{ marginHorizontal: SPACING_OUTSIDE, backgroundColor: props.backgroundColor }}
  >
    <Text
      textTestId={`${props.onboardingSlideActionTestId}-touchable-label`}
      fontStyle={FontStyle.BUTTON}
      style={{ color: Colours.BODY }}
    >
      {props.actionText}
    </Text>
  </Button>
)
