import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native'
import { getOnboardingCompleted } from '@/regional/onboarding'
import { MainStackScreens } from './service/routes'

type State = StackNavigationState<ParamListBase>

/**
 * For the root stack: once the welcome is done nothing lies beneath the tabs, so nobody goes back to the choice of a
 * country. A link that comes earlier leaves the welcome there.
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
