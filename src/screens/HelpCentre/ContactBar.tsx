import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { Button } from '@/components/Button/Button'
import { SheetButtonGroup } from '@/components/SheetButtonGroup/SheetButtonGroup'
import { Text } from '@/components/Text/Text'
import { openLink } from '@/navigation/service/openLink'
import { feedback } from '@/platform/feedback'
import { useRegionConfig } from '@/regional/regionConfig'
import { translateTemplate } from '@/regional/translation'
import { FontStyle } from '@/theme/typeScale'
import { getUsabillaFormKey } from '@/utils/buildConfiguration'

const centred = { textAlign: 'center' } as const

/** For who did not find an answer. */
export function ContactBar() {
  const { customerSupportNumber } = useRegionConfig().regionConfig
  const hasFeedback = useFeatureEnabled(DecisionKeys.USABILLA_REVIEW)
  return (
    <SheetButtonGroup boxShadow>
      <Button
        type="secondary"
        disabled={!customerSupportNumber}
        touchableTestId="help-centre-call-us-touchable"
        accessibilityLabel={translateTemplate`Contact options will be shown once tapped`}
        accessibilityHint={translateTemplate`Tap to show contact options`}
        onPress={() => void openLink(`tel:${customerSupportNumber}`)}
      >
        <Text
          textTestId="help-centre-call-us-touchable-text"
          fontStyle={FontStyle.BUTTON}
          display="light"
          style={centred}
        >
          {translateTemplate`Call us`}
        </Text>
      </Button>
      {hasFeedback && (
        <Button
          type="primary"
          touchableTestId="help-centre-feedback-touchable"
          accessibilityLabel={translateTemplate`It will take you to a screen to leave feedback for the app`}
          accessibilityHint={translateTemplate`Tap to navigate to give feedback`}
          onPress={() => feedback.loadForm(getUsabillaFormKey() ?? '')}
        >
          <Text
            textTestId="help-centre-feedback-touchable-text"
            fontStyle={FontStyle.BUTTON}
            display="light"
            style={centred}
          >
            {translateTemplate`Give feedback`}
          </Text>
        </Button>
      )}
    </SheetButtonGroup>
  )
}
