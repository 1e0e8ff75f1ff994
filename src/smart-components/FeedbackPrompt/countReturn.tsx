import type { AlertService } from '@/components/Alert/AlertContext'
import { Button } from '@/components/Button/Button'
import { getSelectedMainTab } from '@/navigation/service/navigationService'
import { MainTabsScreens } from '@/navigation/service/routes'
import { feedback } from '@/platform/feedback'
import { translateTemplate } from '@/regional/translation'
import { getUsabillaFormKey } from '@/utils/buildConfiguration'
import {
  getFeedbackStatus,
  getTotalAppOpens,
  removeTotalAppOpens,
  saveTotalAppOpens,
  setFeedbackNoShow,
} from './feedbackMemory'
import { hasSurvey } from './initializeUsabilla'

const TOTAL_PROMPT_TRIGGER = 15

function ask({ alert, closeAlert }: AlertService) {
  const openForm = () => {
    closeAlert()
    feedback.loadForm(getUsabillaFormKey() ?? '')
  }
  alert(
    translateTemplate`Let us know what you think!`,
    translateTemplate`We're always working to improve the app, let us know your thoughts`,
    'feedback-prompt-alert',
    <Button
      type="primary"
      touchableTestId="feedback-prompt-action"
      textTestId="feedback-prompt-action-label"
      text={translateTemplate`Sure`}
      accessibilityLabel={translateTemplate`Navigate to give feedback`}
      accessibilityHint={translateTemplate`Tap to navigate to the feedback screen`}
      onPress={openForm}
    />,
    { cancelable: true },
    {
      titleAccessibilityLabel: translateTemplate`Prompt to give feedback`,
      titleAccessibilityHint: translateTemplate`We have been working hard on the new app, do you have some time to give us feedback to improve?`,
    },
  )
}

/**
 * Counts a return to the app, or asks for feedback when there were enough and the country has a survey. Nobody is
 * disturbed at the basket.
 */
export async function countReturn(alerts: AlertService): Promise<void> {
  if (await getFeedbackStatus()) return
  const opens = await getTotalAppOpens()
  if (opens === null) return
  const isBusy = getSelectedMainTab() === MainTabsScreens.BASKET
  if (opens < TOTAL_PROMPT_TRIGGER || isBusy || !hasSurvey()) {
    await saveTotalAppOpens(opens + 1)
    return
  }
  // This is saved first, so that the shopper counts as asked whatever they do with the prompt.
  await removeTotalAppOpens()
  await setFeedbackNoShow()
  ask(alerts)
}
