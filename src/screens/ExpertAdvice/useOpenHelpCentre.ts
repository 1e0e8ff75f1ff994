import { trackHelpCenter } from '@/analytics/tracking/expertAdvice'
import { MainStackScreens } from '@/navigation/service/routes'
import { useReplaceScreen } from '@/navigation/service/useReplaceScreen'

/** The help centre replaces the whole expert advice stack, so going back does not return to it. */
export function useOpenHelpCentre(): () => void {
  const replace = useReplaceScreen()
  return () => {
    replace(MainStackScreens.HELP_CENTER)
    trackHelpCenter()
  }
}
