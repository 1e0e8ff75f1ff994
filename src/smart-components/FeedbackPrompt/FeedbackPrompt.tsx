import { useEffect, useEffectEvent, type PropsWithChildren } from 'react'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { useAlert, type AlertService } from '@/components/Alert/AlertContext'
import { onForeground } from '@/platform/onForeground'
import { logError } from '@/utils/log'

/**
 * The script loads when the app first returns to the foreground, as startup does not need it. If that fails, the return
 * is not counted.
 */
const countReturn = (alerts: AlertService) =>
  import('./countReturn')
    .then((loaded) => loaded.countReturn(alerts))
    .catch((failure: unknown) =>
      logError({ scope: 'Feedback', message: 'A return was not counted', error: failure }),
    )

/** Asks each shopper once for feedback, after several returns to the app. It renders only its children. */
export function FeedbackPrompt({ children }: PropsWithChildren) {
  const isOn = useFeatureEnabled(DecisionKeys.USABILLA_REVIEW)
  const alerts = useAlert()

  const count = useEffectEvent(() => void countReturn(alerts))
  useEffect(() => (isOn ? onForeground(() => count()) : undefined), [isOn])

  return children
}
