import { useEffect, useEffectEvent, type PropsWithChildren } from 'react'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { useAlert, type AlertService } from '@/components/Alert/AlertContext'
import { onForeground } from '@/hooks/onForeground'
import { logError } from '@/utils/log'

/** Its script loads at the first return, as no start needs it. A return that fails is not counted. */
const countReturn = (alerts: AlertService) =>
  import('./countReturn')
    .then((loaded) => loaded.countReturn(alerts))
    .catch((failure: unknown) =>
      logError({ scope: 'Feedback', message: 'A return was not counted', error: failure }),
    )

/** Asks each shopper once what they think of the app, after some returns to it. Draws nothing of its own. */
export function FeedbackPrompt({ children }: PropsWithChildren) {
  const isOn = useFeatureEnabled(DecisionKeys.USABILLA_REVIEW)
  const alerts = useAlert()

  const count = useEffectEvent(() => void countReturn(alerts))
  useEffect(() => (isOn ? onForeground(() => count()) : undefined), [isOn])

  return children
}
