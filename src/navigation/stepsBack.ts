import type { NavigationState, PartialState } from '@react-navigation/native'

type State = NavigationState | PartialState<NavigationState>

/** How often one can go back through the open screens, those of the tabs beneath included. */
export function stepsBack(state: State | undefined): number {
  if (state?.index === undefined) return 0
  // Tabs go back through those that were open before, stacks through what lies beneath.
  const history = state.history as { key: string }[] | undefined
  const open = history
    ? history.map(({ key }) => state.routes.find((route) => route.key === key))
    : state.routes.slice(0, state.index + 1)
  return open.reduce((sum, route) => sum + 1 + stepsBack(route?.state), -1)
}
