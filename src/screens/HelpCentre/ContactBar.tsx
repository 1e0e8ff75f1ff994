/*
 * Renders a button that dials the region's support number and, in some cases, one that loads a
 * feedback form. The two treat a missing setting differently: without a number, the call button
 * stays visible but disabled, while the feedback button is left out unless its feature is on and
 * there is a survey.
 */
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { Button } from '@/components/Button/Button'
import { SheetButtonGroup } from '@/components/SheetButtonGroup/SheetButtonGroup'
import { openLink } from '@/navigation/service/openLink'
import { feedback } from '@/platform/feedback'
import { useRegionConfig } from '@/regional/regionConfig'
import { translateTemplate } from '@/regional/translation'
import { hasSurvey } from '@/smart-components/FeedbackPrompt/initializeUsabilla'
import { getUsabillaFormKey } from '@/utils/buildConfiguration'
import { useDebounce } from '@/utils/useDebounce'

/** Offers ways to contact us, for shoppers who found no answer. */
export function ContactBar() {
  // Goes into the link as it stands: '+123' gives 'tel:+123'.
  const { customerSupportNumber } = useRegionConfig().regionConfig
  // Read up here because a hook must not sit behind a condition. hasSurvey is a plain function, so
  // it can be asked during the render below.
  const isFeedbackOn = useFeatureEnabled(DecisionKeys.USABILLA_REVIEW)
  // Wraps the feedback button alone; a press on the call button opens its link at once.
  const debounce = useDebounce()
  return (
    <SheetButtonGroup boxShadow>
      <Button
        type="secondary"
        disabled={!customerSupportNumber}
        touchableTestId="help-centre-call-us-touchable"
        textTestId="help-centre-call-us-touchable-text"
        text={translateTemplate`Call us`}
        accessibilityLabel={translateTemplate`Contact options will be shown once tapped`}
        accessibilityHint={translateTemplate`Tap to show contact options`}
        onPress={() => void openLink(`tel:${customerSupportNumber}`)}
      />
      {isFeedbackOn && hasSurvey() && (
        <Button
          type="primary"
          touchableTestId="help-centre-feedback-touchable"
          textTestId="help-centre-feedback-touchable-text"
          text={translateTemplate`Give feedback`}
          accessibilityLabel={translateTemplate`It will take you to a screen to leave feedback for the app`}
          accessibilityHint={translateTemplate`Tap to navigate to give feedback`}
          // A form takes a moment to load, and a second one would open on top of it.
          onPress={() => debounce(() => feedback.loadForm(getUsabillaFormKey() ?? ''))}
        />
      )}
    </SheetButtonGroup>
  )
}
