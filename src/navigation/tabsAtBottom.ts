import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native'
import { getOnboardingCompleted } from '@/regional/onboarding'
import { MainStackScreens } from './service/routes'

type State = StackNavigationState<ParamListBase>

/**
 * Changes the root stack's router so that nothing stays beneath the tabs once onboarding is done, and nobody can go
 * back to the country choice. A link that arrives earlier leaves onboarding in place.
 */
export const tabsAtBottom = <Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const next = router.getStateForAction(state, action, options)
    const beneath = next?.routes.findLastIndex(({ name }) => name === MainStackScreens.MAIN_TABS) ?? 0
    if (!next || beneath < 1 || !getOnboardingCompleted()) return next
    return {
      ...next,
      index: (next.index ?? next.routes.length - 1) - beneath,
      routes: next.routes.slice(beneath),
    } as typeof next
  },
})
