import type { NavigationState, PartialState } from '@react-navigation/native'

type State = NavigationState | PartialState<NavigationState>

/** Counts how many times the shopper can go back through the open screens, including those of the tabs beneath. */
export function stepsBack(state: State | undefined): number {
  if (state?.index === undefined) return 0
  // Tabs go back through their history, and stacks through the screens beneath the current one.
  const history = state.history as { key: string }[] | undefined
  const open = history
    ? history.map(({ key }) => state.routes.find((route) => route.key === key))
    : state.routes.slice(0, state.index + 1)
  return open.reduce((sum, route) => sum + 1 + stepsBack(route?.state), -1)
}
